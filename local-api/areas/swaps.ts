import type { CurrencyPair } from '@corvane/constants/api';
import { clock } from '../clock';
import { signedIn } from '../context';
import { balanceAt, book } from '../ledger';
import { boughtFor, centsOf, type LedgerCurrency, toWhole } from '../money';
import { quoteOf } from '../quotes';
import { partnerRefusal } from '../refusal';
import { SWAP_FEE_BPS, swapFee } from '../seeds';
import { demandApproved } from './bankingUser';
import { flagOf } from './device';
import { demandBalance, readAmount } from './transfers';

/** What is quoted: the coin, and what its price is in. */
const pairs: { ticker: CurrencyPair; coin: LedgerCurrency; quoted: LedgerCurrency }[] = [
  { ticker: 'BTCEUR', coin: 'BTC', quoted: 'EUR' },
  { ticker: 'ETHEUR', coin: 'ETH', quoted: 'EUR' },
  { ticker: 'USDCEUR', coin: 'USDC', quoted: 'EUR' },
  { ticker: 'BTCUSDC', coin: 'BTC', quoted: 'USDC' },
];

/** One euro or one dollar: both count in cents. */
const MINIMUM_TRADE = 100n;
const FIXED_FEE = 100n;

type SwapInput = { amount: string; sourceCurrency: LedgerCurrency; destinationCurrency: LedgerCurrency };
const createStrigaSwap = signedIn((customer, { input }: { input: SwapInput }) => {
  demandApproved(customer);
  const { sourceCurrency: source, destinationCurrency: destination } = input;
  const amount = readAmount(input.amount);
  const pair = pairs.find(({ coin, quoted }) => [coin + quoted, quoted + coin].includes(source + destination));
  if (!pair) throw partnerRefusal('31082');
  const { ticker, coin, quoted } = pair;
  const isBuy = source === quoted;
  const quote = quoteOf(ticker);
  const price = Number(isBuy ? quote.ask : quote.bid);
  const worth = isBuy ? amount : centsOf(amount, coin, price);
  const percentageFee = (worth * SWAP_FEE_BPS) / 10_000n;
  const fixedFee = flagOf(customer, 'STRIGA_FEES_UPDATED') === 'on' ? FIXED_FEE : 0n;
  const fee = percentageFee + fixedFee;
  if (worth < MINIMUM_TRADE || worth <= fee) throw partnerRefusal('30045');
  demandBalance(customer, source, amount);
  const received = isBuy ? boughtFor(worth - fee, coin, price) : worth - fee;
  const before = balanceAt(customer, destination);
  const type = isBuy ? 'buy' : 'sell';
  const entry = book(customer, {
    kind: 'swap',
    legs: [
      { account: coin, amount: isBuy ? received : -amount },
      { account: quoted, amount: isBuy ? -amount : received },
    ],
    details: {
      tradeType: type,
      tradeCrypto: coin,
      exchangeRate: String(price),
      feeEstimate: swapFee(quoted, percentageFee, fixedFee),
    },
  });
  const side = (currency: LedgerCurrency, value: bigint) => ({
    currency,
    amount: String(value),
    amountFloat: toWhole(value, currency),
  });
  return {
    id: entry.id,
    status: entry.status,
    datetime: new Date(entry.time).toISOString(),
    order: {
      id: entry.id,
      price: String(price),
      type,
      ticker,
      debit: side(source, amount),
      credit: side(destination, received),
    },
    balanceBefore: { amount: String(before), currency: destination },
    balanceAfter: { amount: String(balanceAt(customer, destination)), currency: destination },
  };
});

const exchangeRates = () =>
  Object.fromEntries(
    pairs.map(({ ticker, quoted }) => {
      const { ask, bid, price } = quoteOf(ticker);
      return [ticker, { buy: ask, sell: bid, price, currency: quoted, timestamp: clock.now() }];
    }),
  );

export const swaps = {
  Query: {
    strigaExchangeRates: signedIn(exchangeRates),
  },
  Mutation: { createStrigaSwap },
};
