// `npm run fix`: writes and repairs all that a tool can, and names what is left to do by hand.
import { spawnSync } from 'node:child_process';
import { root } from './lib/files.mjs';
import { bin } from './lib/processes.mjs';

const steps = [
  [process.execPath, 'scripts/codegen/index.mjs'],
  [bin('eslint'), '.', '--fix', '--cache', '--cache-location', 'node_modules/.cache/eslint/'],
  [process.execPath, 'scripts/messages.mjs'], // reads the ids that ESLint has made
  [bin('prettier'), '--write', '.', '--cache', '--log-level', 'warn'],
];

for (const [command, ...args] of steps) {
  if (spawnSync(command, args, { cwd: root, stdio: 'inherit' }).status) process.exitCode = 1;
}
