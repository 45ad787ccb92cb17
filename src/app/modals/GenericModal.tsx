import { BasicModal } from '@/services/modals/BasicModal';
import { useGenericModal, useGenericModalContext } from '@/services/modals/useGenericModal';

export function GenericModal() {
  const { isOpen, title, body, primaryButton, secondaryButton } = useGenericModalContext();
  const { closeGenericModal } = useGenericModal();
  return (
    <BasicModal
      isVisible={isOpen}
      onDismiss={closeGenericModal}
      title={title}
      body={body}
      primaryButtonLabel={primaryButton.label}
      onPrimaryButtonPress={primaryButton.onClick ?? closeGenericModal}
      secondaryButtonLabel={secondaryButton?.label}
      onSecondaryButtonPress={secondaryButton?.onClick ?? closeGenericModal}
    />
  );
}
