// `npm run build:release`: builds the phones' bundles for the stores, unless a setting is missing that a customer would miss.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { filesIn, root } from './lib/files.mjs';
import { bin } from './lib/processes.mjs';

const given = { ...process.env };
const read = (file) => (existsSync(root + file) ? readFileSync(root + file, 'utf8') : '');

/** The settings that are empty and that the app reads. */
const findMissingSettings = async () => {
  const names = read('packages/constants/environment.ts').matchAll(/process\.env\.(EXPO_PUBLIC_\w+) \?\? ''/g);
  const empty = [...names].map(([, name]) => name).filter((name) => !given[name] && !name.includes('SENTRY'));
  for (const name of empty) process.env[name] = name; // the app's settings then tell where it would be read
  const { envText } = await import('../packages/constants/environment.ts');
  const texts = filesIn(['src', 'packages'], /(?<!\.test)\.tsx?$/).map((file) => readFileSync(file, 'utf8'));
  const inUse = texts.flatMap((text) =>
    [...text.matchAll(/\benv(?:Text)?\('(\w+)'\)/g)].map(([, key]) => envText(key)),
  );
  return empty.filter((name) => inUse.includes(name));
};

const googleFile = read('GoogleService-Info.plist');
const missing = [
  ...(read('google-services.json') ? [] : ['google-services.json']),
  ...(googleFile ? [] : ['GoogleService-Info.plist']),
  ...(googleFile.includes('REVERSED_CLIENT_ID') ? [] : ['the Google client (REVERSED_CLIENT_ID in that file)']),
  ...(await findMissingSettings()),
];
if (missing.length) {
  console.error(`A release lacks ${missing.join(', ')}.`);
  process.exit(1);
}
const env = { ...given, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
const args = ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/release'];
process.exit(spawnSync(bin('expo'), args, { cwd: root, env, stdio: 'inherit' }).status ?? 1);
