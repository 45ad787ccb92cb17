// `npm start`: the local API and the app in the browser, from a fresh clone on.
import { bin, installPackages, ports, start, startApi, takenPorts, waitForUrl } from './lib/processes.mjs';

const offset = Number(process.env.PORT_OFFSET ?? 0);
installPackages();

const taken = await takenPorts(offset);
if (taken.length) {
  console.error(
    `Port ${taken.join(', ')} is in use, or blocked by browsers. Stop what runs there, or start this copy beside it:`,
  );
  console.error(`  PORT_OFFSET=${offset + 10} npm start`);
  process.exit(1);
}

const appUrl = `http://localhost:${ports.app + offset}`;
const tell = (name) => (text) => process.env.VERBOSE && process.stdout.write(`[${name}] ${text}`);
const api = startApi(offset, { restartsOnChange: true });
const app = start(bin('expo'), ['start', '--web', '--port', String(ports.app + offset)], {
  env: {
    EXPO_PUBLIC_ENVIRONMENT: 'development',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    BROWSER: 'none',
    CI: 'false',
    PORT_OFFSET: String(offset),
  },
  onLine: tell('app'),
});
for (const [name, child] of Object.entries({ 'local API': api, app })) {
  child.stderr.on('data', (text) => /error/i.test(text) && process.stderr.write(text));
  child.on('exit', () => {
    console.error(`The ${name} has stopped.`);
    process.exit(1);
  });
}

console.log('Starting …');
await waitForUrl(`http://localhost:${ports.api + offset}/graphql`);
const page = await (await waitForUrl(appUrl)).text();
// The first request builds the app, so that the page shows at once when somebody opens it.
const script = /<script src="([^"]+)"/.exec(page)?.[1];
if (script) await (await waitForUrl(new URL(script, appUrl).href)).text();

console.log(`
  Corvane runs at ${appUrl}

  Sign in as  demo@corvane.example
  Password    Corvane-demo-1
  SMS code    123456

  Ctrl+C ends it.`);
