import type { CryptoCurrency } from '@corvane/constants/assets';
import { useToggleMaxAlertsModalMutation } from '@/graphql/generated/modals';
import { useModalsState } from '@/services/modals/useModalsState';

export function useMaxAlertsModal() {
  const { isOpened = false, currency } = useModalsState()?.maxAlertsModal ?? {};
  const [toggle] = useToggleMaxAlertsModalMutation();
  return {
    isMaxAlertsModalVisible: isOpened,
    openMaxAlertsModal: (newCurrency: CryptoCurrency) =>
      toggle({ variables: { isOpened: true, currency: newCurrency } }),
    closeMaxAlertsModal: () => toggle({ variables: { isOpened: false, currency } }),
  };
}
