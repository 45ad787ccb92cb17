// `npm run test:phones`: starts the phones' bundles as the generated native projects do, and signs in on the local API.
import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { findFreeOffset, ports, startApi, waitForUrl } from '../../scripts/lib/processes.mjs';
import { buildIfStale } from '../servers.mjs';
import { checkProjects } from './projects.mjs';

buildIfStale('native');
const components = checkProjects();
const offset = await findFreeOffset();
const apiUrl = `http://localhost:${ports.api + offset}`;
startApi(offset);
await waitForUrl(`${apiUrl}/graphql`);

const phone = fileURLToPath(new URL('phone.mjs', import.meta.url));
const start = (platform) =>
  new Promise((resolve) => {
    const child = spawn(process.execPath, [phone, platform, components[platform], apiUrl]);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (data) => (output += data));
    child.on('exit', (status) => {
      console.log(status ? `✗ ${platform}\n${output}` : `✓ ${platform}`);
      resolve(status === 0);
    });
  });
const results = await Promise.all(['android', 'ios'].map(start));
process.exit(results.every(Boolean) ? 0 : 1);
