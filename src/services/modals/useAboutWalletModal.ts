import { Currency, WalletTypes } from '@corvane/constants/api';
import { useToggleAboutWalletModalMutation } from '@/graphql/generated/modals';

/** Opens the list of what a wallet offers. */
export function useAboutWalletModal() {
  const [toggle] = useToggleAboutWalletModalMutation();
  return {
    openAboutWalletModal: (currency: Currency, type: WalletTypes, userHasVault: boolean) =>
      toggle({ variables: { isOpened: true, currency, type, userHasVault } }),
    hideAboutWalletModal: () =>
      toggle({
        variables: { isOpened: false, currency: Currency.BTC, type: WalletTypes.CUSTODY, userHasVault: false },
      }),
  };
}
