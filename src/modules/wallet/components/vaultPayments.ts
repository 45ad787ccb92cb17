import { Unit } from '@corvane/constants/currencies';
import { money } from '@corvane/utils/money';
import type { DashboardCryptoTransactionFragment } from '@/graphql/generated/portfolio';
import type { Payment } from '@/services/submit/useNewEntries';
import type { ConfirmedPayment } from '@/services/vaultKeys/confirmedPayment';

/** What to look for in the list of transactions after that payment. */
export const listedPayment = (currency: 'BTC' | 'ETH', { amount, fee }: ConfirmedPayment): Payment => ({
  area: 'CRYPTO_TRANSACTION',
  currency,
  amount: String(amount),
  fee: String(fee),
});

/** A vault's amounts have a sign. */
export const isOutgoing = ({ primaryAmount }: DashboardCryptoTransactionFragment) =>
  Boolean(primaryAmount?.valueString?.startsWith('-'));

type ShownPayment = { recipientAddress: string; crypto: string; networkFee: string; currency: string };

/** What the confirmation shows, in whole coins, as it is compared with the transaction. */
export const confirmedPayment = ({
  recipientAddress,
  crypto,
  networkFee,
  currency,
}: ShownPayment): ConfirmedPayment => {
  const toSmallest = (value: string) =>
    BigInt(money.convertAmount({ value, currency, unit: Unit.BASE }, Unit.SMALLEST).valueString);
  return { recipientAddress, amount: toSmallest(crypto), fee: toSmallest(networkFee) };
};
