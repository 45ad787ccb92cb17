// Generates the native projects in a copy of what they are made from, and checks what only shows on a phone otherwise.
import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { spawnSync } from 'node:child_process';
import { root } from '../../scripts/lib/files.mjs';
import { bin } from '../../scripts/lib/processes.mjs';

const folder = `${root}dist/projects/`;
const sources = ['app.json', 'app.config.ts', 'package.json', 'tsconfig.json', 'packages/constants/linkPaths.json'];

const generate = () => {
  rmSync(folder, { recursive: true, force: true });
  for (const file of sources) cpSync(root + file, folder + file);
  symlinkSync(`${root}node_modules`, `${folder}node_modules`);
  // Stand-ins for the files of the deployment.
  const client = { client_info: { android_client_info: { package_name: 'com.corvane.app' } } };
  writeFileSync(`${folder}google-services.json`, JSON.stringify({ client: [client] }));
  writeFileSync(`${folder}GoogleService-Info.plist`, '<plist version="1.0"><dict/></plist>');
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
  const { status, stdout, stderr } = spawnSync(bin('expo'), ['prebuild', '--no-install'], {
    cwd: folder,
    env,
    encoding: 'utf8',
  });
  if (status) throw new Error(stdout + stderr);
};

const read = (file) => readFileSync(folder + file, 'utf8');

/** The names by which the projects start the app. */
export function checkProjects() {
  generate();
  const expectations = [
    [
      'ios/Podfile',
      '$RNFirebaseDisableSPM = true',
      'Static frameworks and Firebase as Swift packages exclude each other.',
    ],
    [
      'ios/Corvane/Corvane.entitlements',
      'devicecheck.appattest-environment',
      'Requests would carry no proof of the app’s genuineness.',
    ],
  ];
  const failures = expectations.filter(([file, text]) => !read(file).includes(text));
  if (failures.length)
    throw new Error(failures.map(([file, text, reason]) => `${file} lacks "${text}". ${reason}`).join('\n'));
  return {
    android: /getMainComponentName\(\): String = "(.+)"/.exec(
      read('android/app/src/main/java/com/corvane/app/MainActivity.kt'),
    )?.[1],
    ios: /withModuleName: "(.+)"/.exec(read('ios/Corvane/AppDelegate.swift'))?.[1],
  };
}
