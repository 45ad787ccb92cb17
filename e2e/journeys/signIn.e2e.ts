import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { control, newCustomer, openApp, openBrowser, signIn, submitLogin } from '../browser';

let browser: Browser;
let context: BrowserContext;
let page: Page;

before(async () => {
  ({ browser, context } = await openBrowser());
});
after(() => browser.close());
beforeEach(async () => {
  page = await openApp(context);
});

test('signs in with a password and out by the row on the Account tab', async () => {
  await signIn(page, await newCustomer());
  await page.getByTestId('hub-tabbar-profile').click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByText('Crypto your own way').waitFor();
});

test('a wrong password tells so and keeps what was typed', async () => {
  const { email } = await newCustomer();
  await submitLogin(page, { email, password: 'wrong-Password-1' });
  await page.getByText('Wrong email or password. Please try again.').waitFor();
  assert.equal(await page.getByLabel('Password', { exact: true }).inputValue(), 'wrong-Password-1');
});

test('without a connection the app says so in its own words, and the next try succeeds', async () => {
  const customer = await newCustomer();
  await context.route('**/graphql', (route) => route.abort());
  await submitLogin(page, customer);
  await page.getByText(/can’t reach our servers/).waitFor();
  await context.unroute('**/graphql');
  await page.getByTestId('login-page').getByRole('button', { name: 'Log in' }).click();
  await page.getByTestId('hub-tabbar-home').waitFor();
});

test('a session that the server no longer knows ends at the sign-in with its notice', async () => {
  const error = { code: 'UNAUTHENTICATED', message: 'Please log in again.' };
  for (const operationName of ['getAuthenticatedUser', 'refreshTokens']) {
    await control({ action: 'fault', operationName, error, times: 1 });
  }
  await submitLogin(page, await newCustomer());
  await page.getByText('Your active session has expired').waitFor();
  await page.getByText('Crypto your own way').waitFor();
});

test('the login screen speaks German when asked to', async () => {
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('button', { name: 'English' }).click();
  await page.getByTestId('locale-radio-item-de').click();
  await page.getByLabel('Passwort', { exact: true }).waitFor();
});
