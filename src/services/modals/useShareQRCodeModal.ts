import { share } from '@corvane/platform/share';
import { useToggleShareQrCodeModalMutation } from '@/graphql/generated/modals';
import { useModalsState } from './useModalsState';

/** A text as a code to scan, with a caption. */
export function useShareQRCodeModal() {
  const { isOpened: isOpen = false, value = '', label = '' } = useModalsState()?.shareQRCodeModal ?? {};
  const [toggle] = useToggleShareQrCodeModalMutation();
  return {
    isOpen,
    value,
    label,
    openShareQRCodeModal: (newValue: string, newLabel: string) =>
      toggle({ variables: { isOpened: true, value: newValue, label: newLabel } }),
    closeShareQRCodeModal: () => toggle({ variables: { isOpened: false, value: '', label: '' } }),
    // Whoever closes the share sheet has shared nothing, which is no failure.
    onShare: () => share.shareText(value).catch(() => {}),
  };
}
