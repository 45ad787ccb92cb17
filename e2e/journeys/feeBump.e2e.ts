import { after, before, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { newCustomer, openApp, openBrowser, openRoute, signInWithEthVault } from '../browser';

let browser: Browser;
let page: Page;

before(async () => {
  const opened = await openBrowser();
  browser = opened.browser;
  page = await openApp(opened.context);
});
after(() => browser.close());

test('ether that hangs is sent again at a higher fee, once and in place of the first', async () => {
  const steps = [
    { day: 9, vault: '2', of: 'ETH' },
    { day: 1, vault: '-0.5', of: 'ETH', status: 'pending' },
  ];
  const customer = await newCustomer({ story: { ethVault: true, steps } });
  await signInWithEthVault(page, customer);
  const expectBalance = async (balance: string) => {
    await openRoute(page, 'Authenticated/Hub/Home/PortfolioAssetDetails', { assetType: 'ethVault' });
    await page.getByTestId('portfolio-asset-details-screen-ethVault').getByText(balance, { exact: true }).waitFor();
  };
  await expectBalance('ETH 1.5');

  const openDetails = () =>
    openRoute(page, 'Authenticated/TransactionsStack/TransactionDetail', { id: `${customer.id}-entry-2` });
  await openDetails();
  await page.getByRole('button', { name: 'Speed up' }).dblclick();
  await page.getByText('ETH 0.500882').waitFor();
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
  const answerPrompt = () => page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await answerPrompt();
  await answerPrompt();
  await page.getByText('Your Ether has been sent.').waitFor();

  await expectBalance('ETH 1.499118');
  await openDetails();
  await page.getByText('Replaced', { exact: true }).filter({ visible: true }).waitFor();
  await page.getByRole('button', { name: 'Speed up' }).waitFor({ state: 'detached' });
});
