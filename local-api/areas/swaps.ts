import { clock } from '../clock';
import { signedIn } from '../context';
import { balanceAt, book } from '../ledger';
import { boughtFor, centsOf, type LedgerCurrency, toWhole } from '../money';
import { quoteOf } from '../quotes';
import { partnerRefusal } from '../refusal';
import { SWAP_FEE_BPS, swapOf } from '../seeds';
import { demandApproved } from './bankingUser';
import { type Coin, demandBalance, readAmount } from './transfers';

const MINIMUM_TRADE_CENTS = 100n;

type SwapInput = { amount: string; sourceCurrency: LedgerCurrency; destinationCurrency: LedgerCurrency };
const createStrigaSwap = signedIn((customer, { input }: { input: SwapInput }) => {
  demandApproved(customer);
  const { sourceCurrency: source, destinationCurrency: destination } = input;
  const amount = readAmount(input.amount);
  const isKnown = (currency: string) => ['EUR', 'BTC', 'ETH', 'USDC'].includes(currency);
  // One side is always euro.
  if (!isKnown(source) || !isKnown(destination) || (source === 'EUR') === (destination === 'EUR'))
    throw partnerRefusal('31082');
  const isBuy = source === 'EUR';
  const crypto = (isBuy ? destination : source) as Coin;
  const quote = quoteOf(`${crypto}EUR`);
  const price = Number(isBuy ? quote.ask : quote.bid);
  const worth = isBuy ? amount : centsOf(amount, crypto, price);
  if (worth < MINIMUM_TRADE_CENTS) throw partnerRefusal('30045');
  demandBalance(customer, source, amount);
  const net = (worth * (10_000n - SWAP_FEE_BPS)) / 10_000n;
  const received = isBuy ? boughtFor(net, crypto, price) : net;
  const before = balanceAt(customer, destination);
  const swap = isBuy
    ? swapOf(crypto, 'buy', received, -amount, price)
    : swapOf(crypto, 'sell', -amount, received, price);
  const feeCents = worth - net;
  const feeEstimate = {
    totalFee: String(feeCents),
    ourFee: String(feeCents),
    theirFee: '0',
    networkFee: '0',
    feeCurrency: 'EUR',
    fixedFeeDetails: { amount: '0', exchangeRate: '1', appliedFeeCents: 0 },
    percentageFeeDetails: { amount: String(feeCents), appliedFeeBps: Number(SWAP_FEE_BPS) },
  };
  const entry = book(customer, { ...swap, details: { ...swap.details, feeEstimate } });
  const side = (currency: LedgerCurrency, value: bigint) => ({
    currency,
    amount: String(value),
    amountFloat: toWhole(value, currency),
  });
  return {
    id: entry.id,
    status: 'complete',
    datetime: new Date(entry.time).toISOString(),
    order: {
      id: entry.id,
      price: String(price),
      type: isBuy ? 'buy' : 'sell',
      ticker: `${crypto}EUR`,
      debit: side(source, amount),
      credit: side(destination, received),
    },
    balanceBefore: { amount: String(before), currency: destination },
    balanceAfter: { amount: String(balanceAt(customer, destination)), currency: destination },
  };
});

const exchangeRate = (pair: 'BTCEUR' | 'ETHEUR' | 'USDCEUR' | 'BTCUSDC') => {
  const { ask, bid, price } = quoteOf(pair);
  return { buy: ask, sell: bid, price, currency: pair.slice(-3) === 'EUR' ? 'EUR' : 'USDC', timestamp: clock.now() };
};

export const swaps = {
  Query: {
    strigaExchangeRates: signedIn(() => ({
      BTCEUR: exchangeRate('BTCEUR'),
      ETHEUR: exchangeRate('ETHEUR'),
      USDCEUR: exchangeRate('USDCEUR'),
      BTCUSDC: exchangeRate('BTCUSDC'),
    })),
  },
  Mutation: { createStrigaSwap },
};
