import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Browser, BrowserContext } from 'playwright-core';
import { newCustomer, openApp, openBrowser, signIn } from '../browser';

let browser: Browser;
let context: BrowserContext;

before(async () => {
  ({ browser, context } = await openBrowser());
});
after(() => browser.close());

test('five minutes without a touch sign out, a touch starts them anew', async () => {
  await context.clock.install();
  const page = await openApp(context);
  await signIn(page, await newCustomer());
  await page.clock.fastForward('04:50');
  await page.getByTestId('hub-tabbar-profile').click();
  await page.clock.fastForward('04:50');
  assert.ok(await page.getByTestId('hub-tabbar-profile').isVisible());
  await page.clock.fastForward('00:15');
  await page.getByRole('button', { name: 'Log in' }).waitFor();
});
