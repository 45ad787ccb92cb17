// npm run look -- <customer> <route> [params] [--locale de] [--size 320x568] [--out file.png]
// Signs in as a named customer ("none" stays signed out), opens a route and saves a screenshot of it.
import { parseArgs } from 'node:util';
import { namedCustomer, openApp, openBrowser, openRoute, signIn } from './browser';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    locale: { type: 'string' },
    size: { type: 'string', default: '390x844' },
    out: { type: 'string' },
    wait: { type: 'string', default: '1500' },
  },
});
const [customer = 'demo', route, params] = positionals;
const [width, height] = values.size.split('x').map(Number);

async function look() {
  const { browser, context } = await openBrowser({ width, height });
  const page = await openApp(context);
  page.on('console', (message) => message.type() === 'error' && console.log('console:', message.text().slice(0, 400)));
  page.on('pageerror', (error) => console.log('failed:', error.message));
  if (customer !== 'none') await signIn(page, namedCustomer(customer));
  if (values.locale) {
    await page.evaluate(
      (locale) => (globalThis as unknown as { setLocale: (locale: string) => void }).setLocale(locale),
      values.locale,
    );
  }
  if (route) await openRoute(page, route, params && JSON.parse(params));
  await page.waitForTimeout(Number(values.wait));
  const name =
    values.out ??
    `e2e/screenshots/${[customer, route, values.locale, values.size].filter(Boolean).join('-').replaceAll('/', '_')}.png`;
  await page.screenshot({ path: name });
  console.log(name);
  await browser.close();
}

look().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
