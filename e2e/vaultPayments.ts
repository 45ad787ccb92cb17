// Payments from a vault, as the journeys make them and look at them afterwards.
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openRoute } from './browser';

export const fromEthereumVault = { currency: 'ETH', source: 'ethVault', target: 'ethExternal', isCustody: false };
export const etherAddress = '0x9858EfFD232B4033E47d90003D41EC34EcaEda94';

/** The button of the screen in front: those below keep theirs. */
export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

/** What the phone asks with a finger or a face. */
export const answerPrompt = (page: Page, name: 'Confirm' | 'Cancel') =>
  page.getByRole('dialog').getByRole('button', { name }).click();

/** Goes as far as the last look at a payment. */
export const enterPayment = async (page: Page, transfer: object, address: string, amount: string) => {
  await openRoute(page, 'Authenticated/BitcoinWallet/RecipientAddress', transfer);
  await page.getByLabel('Address').fill(address);
  await press(page, 'Next');
  await page.getByLabel('Amount').fill(amount);
  await press(page, 'Next');
  await page.getByRole('heading', { name: 'Confirm Transaction' }).waitFor();
};

/** The portfolio, fetched anew, tells what is left and how often the vault has sent. */
export const expectVault = async (
  page: Page,
  assetType: 'btcVault' | 'ethVault',
  balance: string,
  payments: number,
) => {
  await openRoute(page, 'Authenticated/Hub/Home/PortfolioAssetDetails', { assetType });
  const details = page.getByTestId(`portfolio-asset-details-screen-${assetType}`);
  await details.getByText(balance, { exact: true }).waitFor();
  const sent = details.getByText(/^Sent (Bitcoin|Ether)$/);
  if (payments) await sent.nth(payments - 1).waitFor();
  assert.equal(await sent.count(), payments);
};
