import type { DashboardCryptoTransactionFragment } from '@/graphql/generated/portfolio';
import { smallestAmount } from '@/services/submit/smallestAmount';

type VaultPayment = { currency: 'BTC' | 'ETH'; amount: bigint; fee: bigint };

/** Whether an entry is that payment from a vault. The service may list it with or without the network's fee. */
export const isVaultPayment =
  ({ currency, amount, fee }: VaultPayment) =>
  ({ area, primaryAmount }: DashboardCryptoTransactionFragment) => {
    if (area !== 'CRYPTO_TRANSACTION' || primaryAmount?.currency !== currency) return false;
    const listed = BigInt(smallestAmount(primaryAmount) || 0);
    return Boolean(primaryAmount.valueString?.startsWith('-')) && listed >= amount && listed <= amount + fee;
  };
