import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../../', import.meta.url));

/** The files below some folders of the project whose names match. */
export const filesIn = (folders, pattern) =>
  folders.flatMap((folder) =>
    readdirSync(root + folder, { recursive: true })
      .filter((name) => pattern.test(name))
      .map((name) => `${root}${folder}/${name}`),
  );
