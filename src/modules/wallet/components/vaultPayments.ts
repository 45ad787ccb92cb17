import { Unit } from '@corvane/constants/currencies';
import { money } from '@corvane/utils/money';
import type { DashboardCryptoTransactionFragment } from '@/graphql/generated/portfolio';
import { smallestAmount } from '@/services/submit/smallestAmount';
import type { ConfirmedPayment } from '@/services/vaultKeys/confirmedPayment';

/** Whether an entry is that payment from a vault. The service may list it with or without the network's fee. */
export const isVaultPayment =
  (currency: 'BTC' | 'ETH', { amount, fee }: ConfirmedPayment) =>
  ({ area, primaryAmount }: DashboardCryptoTransactionFragment) => {
    if (area !== 'CRYPTO_TRANSACTION' || primaryAmount?.currency !== currency) return false;
    const listed = BigInt(smallestAmount(primaryAmount) || 0);
    return Boolean(primaryAmount.valueString?.startsWith('-')) && listed >= amount && listed <= amount + fee;
  };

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
