import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { appUrl, control, newCustomer, openApp, openBrowser, signIn } from '../browser';

let browser: Browser;
let page: Page;

beforeEach(async () => {
  const opened = await openBrowser();
  browser = opened.browser;
  page = await openApp(opened.context);
});
afterEach(() => browser.close());

test('an opened notification leads to its screen, unless its link is none of the app’s', async () => {
  const customer = await newCustomer();
  const registration = page.waitForResponse(
    (response) => response.request().postDataJSON()?.operationName === 'addPushNotificationsToken',
  );
  await signIn(page, customer);
  await registration;
  for (const [url, tab] of [
    ['corvane://profile', 'Account'],
    [`${appUrl}/card`, 'Cards'],
    ['corvane://wallet/BTC', 'Home'],
    ['corvane://card/transactions', 'Cards'],
    ['https://example.com/profile', 'Cards'],
    ['javascript:history.back()', 'Cards'],
    ['corvane://reset-password/abc', 'Cards'],
    ['corvane://profile', 'Account'],
  ]) {
    await control({ action: 'push', customer: customer.id, data: { title: 'News', url } });
    await page.getByRole('button', { name: 'News' }).click();
    await page.waitForTimeout(100); // what a wrong link would open needs a moment
    await page.getByRole('tab', { name: tab, selected: true }).waitFor();
  }
});

test('after a failure of a screen the customer comes back to the app still signed in', async () => {
  await signIn(page, await newCustomer());
  await page.route('**/ControlCenterContainer-*.js', (route) => route.abort());
  await page.getByTestId('hub-tabbar-profile').click();
  await page.getByRole('button', { name: 'Back to the app' }).click();
  await page.getByTestId('hub-tabbar-home').waitFor();
});

test('five minutes without a touch sign out, a touch starts them anew', async () => {
  await page.clock.install();
  await page.reload();
  await signIn(page, await newCustomer());
  await page.clock.fastForward('04:50');
  await page.getByTestId('hub-tabbar-profile').click();
  await page.clock.fastForward('04:50');
  assert.ok(await page.getByTestId('hub-tabbar-profile').isVisible());
  await page.clock.fastForward('00:15');
  await page.getByRole('button', { name: 'Log in' }).waitFor();
});
