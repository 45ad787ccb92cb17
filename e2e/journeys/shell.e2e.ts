import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { apiUrl, appUrl, control, newCustomer, openApp, openBrowser, signIn } from '../browser';

let browser: Browser;
let context: BrowserContext;

before(async () => {
  ({ browser, context } = await openBrowser());
});
after(() => browser.close());

/** Registers the browser for the signed-in customer's notifications, as "Enable" in the app's question does. */
async function allowNotifications(page: Page) {
  const [token, accessToken] = await page.evaluate<string[]>(
    "[localStorage.getItem('push-token'), sessionStorage.getItem('keychain/accounts:accessToken/accounts:accessToken')]",
  );
  const query = `mutation { addPushNotificationsToken(token: "${token}", platform: ios) }`;
  const headers = { authorization: `Bearer ${accessToken}` };
  await page.request.post(`${apiUrl}/graphql`, { data: { query }, headers });
}

test('an opened notification leads to its screen, unless its link is none of the app’s', async () => {
  const page = await openApp(context);
  await page.evaluate("localStorage.setItem('HAS_PUSH_NOTIFICATIONS_REQUESTED', 'YES')");
  const customer = await newCustomer();
  await signIn(page, customer);
  await allowNotifications(page);
  for (const [url, tab] of [
    ['corvane://profile', 'profile'],
    [`${appUrl}/card`, 'cards'],
    ['corvane://wallet/BTC', 'home'],
    ['corvane://card/transactions', 'cards'],
    ['https://example.com/profile', 'cards'],
    ['javascript:history.back()', 'cards'],
    ['corvane://reset-password/abc', 'cards'],
    ['corvane://profile', 'profile'],
  ]) {
    await control({ action: 'push', customer: customer.id, data: { title: 'News', url } });
    await page.getByRole('button', { name: 'News' }).click();
    await page.waitForTimeout(100); // what a wrong link would open needs a moment
    await page.locator(`[data-testid="hub-tabbar-${tab}"][aria-selected="true"]`).waitFor();
  }
  await page.close();
});

test('after a failure of a screen the customer comes back to the app still signed in', async () => {
  const page = await openApp(context);
  await signIn(page, await newCustomer());
  await page.route('**/ControlCenterContainer-*.js', (route) => route.abort());
  await page.getByTestId('hub-tabbar-profile').click();
  await page.getByRole('button', { name: 'Back to the app' }).click();
  await page.getByTestId('hub-tabbar-home').waitFor();
  await page.close();
});

// Last, since the pages of the context keep its clock.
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
