import { randomUUID } from 'node:crypto';
import * as btc from '@scure/btc-signer';
import { addr } from 'micro-eth-signer';
import { clock } from '../clock';
import { signedIn } from '../context';
import { events } from '../events';
import { balanceAt, book, changeStatus, type Challenge, type Customer, findCustomerBy } from '../ledger';
import { makeInvoice, readInvoice } from '../lightning';
import { boughtFor, type LedgerCurrency, positiveWhole } from '../money';
import { priceAt } from '../quotes';
import { partnerRefusal, refusal } from '../refusal';
import { SMS_CODE } from '../seeds';
import { btcAddress, depositAddress } from '../seedVaults';
import { demandApproved, ibanOf } from './bankingUser';

export type Coin = Exclude<LedgerCurrency, 'EUR'>;

const isAddress = (address: string, currency: string) => {
  if (currency !== 'BTC') return addr.isValid(address);
  // Development runs on the test network, but a real address must not look wrong here either.
  return [btc.TEST_NETWORK, btc.NETWORK].some((network) => {
    try {
      return Boolean(btc.Address(network).decode(address));
    } catch {
      return false;
    }
  });
};

const ownerOfAddress = (address: string, currency: Coin) =>
  findCustomerBy(({ id }) => depositAddress(id, currency).toLowerCase() === address.toLowerCase());

const partyOf = ({ id, firstName, lastName }: Customer) => ({
  name: `${firstName} ${lastName}`,
  strigaId: `partner-${id}`,
});

/** A euro and a half a percent, and what the network takes. */
const FIXED_FEE_CENTS = 100n;
const PERCENTAGE_BPS = 50n;
const NETWORK_FEE_CENTS = 35n;

const feeOf = (currency: Coin, amount: bigint, isInternal: boolean) => {
  const price = priceAt(currency);
  const inCoins = (cents: bigint) => (isInternal ? 0n : boughtFor(cents, currency, price));
  const [fixed, network] = [inCoins(FIXED_FEE_CENTS), inCoins(NETWORK_FEE_CENTS)];
  const percentage = isInternal ? 0n : (amount * PERCENTAGE_BPS) / 10_000n;
  return {
    totalFee: String(fixed + network + percentage),
    networkFee: String(network),
    ourFee: String(network),
    theirFee: String(fixed + percentage),
    feeCurrency: currency,
    gasLimit: currency === 'BTC' ? null : '21000',
    gasPrice: currency === 'BTC' ? null : '21000000000',
    feePerByte: currency === 'BTC' ? '12' : null,
    fixedFeeDetails: {
      amount: String(fixed),
      exchangeRate: price.toFixed(4),
      appliedFeeCents: isInternal ? 0 : Number(FIXED_FEE_CENTS),
    },
    percentageFeeDetails: { amount: String(percentage), appliedFeeBps: isInternal ? 0 : Number(PERCENTAGE_BPS) },
  };
};

const whitelisted = (customer: Customer, id: string) => {
  const entry = customer.whitelist.get(id);
  if (!entry) throw partnerRefusal('41004');
  return entry;
};

export const readAmount = (text: string) => {
  const amount = positiveWhole(text);
  if (!amount) throw partnerRefusal('00002');
  return amount;
};

const CODE_LIFETIME = 5 * 60_000;

/** Remembers a transfer until its code arrives. Nothing moves before. */
const challenge = (customer: Customer, kind: string, execute: () => void) => {
  const waiting: Challenge = { id: randomUUID(), kind, expiresAt: clock.now() + CODE_LIFETIME, execute };
  customer.challenges.set(waiting.id, waiting);
  return { challengeId: waiting.id, challengeExpiresAt: new Date(waiting.expiresAt).toISOString() };
};

const confirm = (...kinds: string[]) =>
  signedIn((customer, { input }: { input: { challengeId: string; code: string } }) => {
    const waiting = customer.challenges.get(input.challengeId);
    if (!waiting || !kinds.includes(waiting.kind) || waiting.expiresAt < clock.now()) throw partnerRefusal('31048');
    if (input.code.replace(/\D/g, '') !== SMS_CODE) throw partnerRefusal('31064');
    waiting.execute();
    customer.challenges.delete(waiting.id);
    return true;
  });

export const demandBalance = (customer: Customer, currency: LedgerCurrency, amount: bigint) => {
  if (balanceAt(customer, currency) < amount) throw partnerRefusal('31004');
};

/** The network takes its time. */
const completeLater = (customer: Customer, id: string) =>
  void setTimeout(() => changeStatus(customer, id, 'complete'), 20_000).unref();

type Withdrawal = { input: { amount: string; whitelistedAddressId: string } };
const initiateWithdrawal = (currency: Coin) =>
  signedIn((customer, { input }: Withdrawal) => {
    demandApproved(customer);
    const amount = readAmount(input.amount);
    const target = whitelisted(customer, input.whitelistedAddressId);
    if (target.currency !== currency) throw partnerRefusal('41001');
    const feeEstimate = feeOf(currency, amount, target.isInternal);
    if (BigInt(feeEstimate.totalFee) >= amount) throw partnerRefusal('41008');
    demandBalance(customer, currency, amount);
    const execute = () => {
      demandBalance(customer, currency, amount);
      const recipient = ownerOfAddress(target.address, currency);
      const parties = recipient && { sender: partyOf(customer), receiver: partyOf(recipient) };
      const details = {
        address: target.address,
        feeEstimate,
        network: target.network,
        intraTransactionDetails: parties,
      };
      const status = recipient ? 'complete' : 'pending';
      const entry = book(customer, {
        kind: 'onchain',
        legs: [{ account: currency, amount: -amount }],
        details,
        status,
      });
      if (recipient)
        book(recipient, {
          kind: 'onchain',
          legs: [{ account: currency, amount }],
          details: { address: depositAddress(customer.id, currency), intraTransactionDetails: parties },
        });
      else completeLater(customer, entry.id);
    };
    return {
      ...challenge(customer, currency, execute),
      value: input.amount,
      fee: feeEstimate.totalFee,
      sourceAddress: depositAddress(customer.id, currency),
      destinationAddress: target.address,
      exchangeRate: priceAt(currency).toFixed(2),
      currency,
      feeEstimate,
    };
  });

const initiateLightning = signedIn(
  (customer, { input }: { input: { amount: string; invoice: string; memo?: string } }) => {
    demandApproved(customer);
    const amount = readAmount(input.amount);
    const invoice = readInvoice(input.invoice);
    if (!invoice || (invoice.satoshi && invoice.satoshi !== amount)) throw partnerRefusal('00002');
    const recipient = findCustomerBy(({ id }) => openInvoices.get(input.invoice)?.customerId === id);
    if (recipient === customer) throw partnerRefusal('31007');
    const feeEstimate = feeOf('BTC', 0n, true);
    demandBalance(customer, 'BTC', amount);
    const execute = () => {
      demandBalance(customer, 'BTC', amount);
      const details = { memo: input.memo, lnInvoice: input.invoice, feeEstimate };
      const entry = book(customer, { kind: 'lightning', legs: [{ account: 'BTC', amount: -amount }], details });
      const update = { status: 'complete', lnInvoice: input.invoice, paymentHash: invoice.paymentHash };
      const isLightningIntra = Boolean(recipient);
      const tell = () =>
        events.publish('lightning', customer.id, { owner: customer.id, txId: entry.id, ...update, isLightningIntra });
      setTimeout(tell, 1000).unref();
      if (recipient) payInvoice(input.invoice);
    };
    return {
      ...challenge(customer, recipient ? 'BTC' : 'lightning', execute),
      exchangeRate: priceAt('BTC').toFixed(2),
      currency: 'BTC',
      isIntraTransaction: Boolean(recipient),
      feeEstimate,
    };
  },
);

const openInvoices = new Map<string, { id: string; customerId: string; amount: bigint; memo: string }>();

/** Somebody pays an invoice that a customer made. */
export function payInvoice(invoice: string) {
  const open = openInvoices.get(invoice);
  const customer = open && findCustomerBy(({ id }) => id === open.customerId);
  if (!open || !customer) throw refusal('LIGHTNING.UNKNOWN_INVOICE', 'This invoice is not open.');
  openInvoices.delete(invoice);
  const { id, amount, memo } = open;
  book(customer, { id, kind: 'lightning', legs: [{ account: 'BTC', amount }], details: { memo, lnInvoice: invoice } });
  events.publish('lightning', customer.id, {
    owner: customer.id,
    txId: id,
    status: 'complete',
    lnInvoice: invoice,
    paymentHash: readInvoice(invoice)?.paymentHash ?? '',
    isLightningIntra: false,
  });
}

const IBAN = /^[A-Z]{2}\d{2}[A-Z0-9]{11,30}$/;
/** The remainder of the whole number that an IBAN stands for is 1. */
const isIban = (iban: string) => {
  if (!IBAN.test(iban)) return false;
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));
  return BigInt(digits) % 97n === 1n;
};

type SepaInput = { destinationIban: string; destinationBic: string; amount: string; memo?: string };
const initiateSepaTransfer = signedIn((customer, { input }: { input: SepaInput }) => {
  demandApproved(customer);
  const amount = readAmount(input.amount);
  const iban = input.destinationIban.replace(/\s/g, '').toUpperCase();
  if (!isIban(iban) || !/^[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?$/.test(input.destinationBic.toUpperCase()))
    throw partnerRefusal('31001');
  if (iban === ibanOf(customer)) throw partnerRefusal('31003');
  demandBalance(customer, 'EUR', amount);
  const execute = () => {
    demandBalance(customer, 'EUR', amount);
    const details = { recipientIban: iban, recipientBic: input.destinationBic, description: input.memo };
    const legs = [{ account: 'EUR' as const, amount: -amount }];
    completeLater(customer, book(customer, { kind: 'sepa', legs, details, status: 'pending' }).id);
  };
  return {
    ...challenge(customer, 'sepa', execute),
    value: input.amount,
    fee: '0',
    sourceAddress: ibanOf(customer),
    destinationAddress: iban,
  };
});

export const transfers = {
  Query: {
    getWhitelistedAddress: signedIn((customer) => {
      const [id, entry] = [...customer.whitelist].at(-1) ?? [];
      return entry ? { ...entry, strigaWhitelistId: id, owner: customer.id, network: { name: entry.network } } : null;
    }),
    getOnchainWithdrawalFeeEstimateV2: signedIn(
      (customer, { input }: { input: { currency: Coin; whitelistedAddressId: string; amount: string } }) => {
        const { isInternal } = whitelisted(customer, input.whitelistedAddressId);
        return feeOf(input.currency, readAmount(input.amount), isInternal);
      },
    ),
  },
  Mutation: {
    generateReceiveAddress: signedIn((customer, { walletId }: { walletId: string }) => {
      const vault = customer.btcVault;
      if (vault?.id !== walletId) throw refusal('WALLET.NOT_FOUND', 'This vault was not found.');
      const address = btcAddress(vault.xpubs, vault.receiveAddresses.length);
      vault.receiveAddresses = [address, ...vault.receiveAddresses];
      return address;
    }),
    createWhitelistedAddress: signedIn(
      (customer, { input }: { input: { address: string; currency: Coin; network: string } }) => {
        demandApproved(customer);
        const { address, currency, network } = input;
        if (!['BTC', 'ETH', 'USDC'].includes(currency)) throw partnerRefusal('31082');
        if (!isAddress(address, currency)) throw partnerRefusal('41006');
        const isInternal = Boolean(ownerOfAddress(address, currency));
        const strigaWhitelistId = randomUUID();
        customer.whitelist.set(strigaWhitelistId, { address, currency, network, isInternal });
        return {
          strigaWhitelistId,
          strigaUserId: `partner-${customer.id}`,
          address,
          currency,
          network,
          status: 'ACTIVATED',
          label: null,
          internal: isInternal,
          targetAccountId: null,
        };
      },
    ),
    initiateBitcoinWithdrawal: initiateWithdrawal('BTC'),
    initiateEthereumWithdrawal: initiateWithdrawal('ETH'),
    initiateUSDCWithdrawal: initiateWithdrawal('USDC'),
    initiateLightningWithdrawal: initiateLightning,
    initiateSepaTransfer,
    confirmBitcoinWithdrawal: confirm('BTC'),
    confirmEthereumWithdrawal: confirm('ETH'),
    confirmUSDCWithdrawal: confirm('USDC'),
    confirmLightningWithdrawal: confirm('lightning'),
    confirmSepaTransfer: confirm('sepa'),
    generateLnInvoice: signedIn((customer, { input }: { input: { amount: string; memo?: string } }) => {
      demandApproved(customer);
      const [id, amount, memo] = [randomUUID(), readAmount(input.amount), input.memo ?? ''];
      const { invoice, expiry } = makeInvoice(id, amount, memo, clock.now());
      openInvoices.set(invoice, { id, customerId: customer.id, amount, memo });
      return { id, description: memo, amount: input.amount, invoice, expiry };
    }),
  },
  Subscription: {
    onLightningTransactionUpdated: {
      subscribe: signedIn((customer) => events.subscribe('lightning', customer.id)),
      resolve: (update: unknown) => update,
    },
  },
};
