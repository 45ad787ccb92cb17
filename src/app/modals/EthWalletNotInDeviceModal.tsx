import { FormattedMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { Button } from '@kit/Button';
import { Modal } from '@kit/Modal';
import { Typography } from '@kit/Typography';
import { useToggleEthWalletNotInDeviceModalMutation } from '@/graphql/generated/modals';
import { useModalsState } from '@/services/modals/useModalsState';

/** Says that the Ethereum vault's keys are on another phone. */
export function useEthWalletNotInDeviceModal() {
  const [toggle] = useToggleEthWalletNotInDeviceModalMutation();
  return {
    openEthWalletNotInDeviceModal: () => toggle({ variables: { isOpened: true } }),
    closeEthWalletNotInDeviceModal: () => toggle({ variables: { isOpened: false } }),
    isOpen: useModalsState()?.isEthWalletNotInDeviceModalOpen ?? false,
  };
}

export function EthWalletNotInDeviceModal() {
  const { formatMessage } = useIntl();
  const { isOpen, closeEthWalletNotInDeviceModal } = useEthWalletNotInDeviceModal();
  return (
    <Modal visible={isOpen} onDismiss={closeEthWalletNotInDeviceModal}>
      <View style={{ padding: 24 }}>
        <Typography.Body accessibilityRole="header" fontWeight="bold" textAlign="center">
          <FormattedMessage id="rh0gKn" defaultMessage="Vault not found" />
        </Typography.Body>
        <View style={{ marginTop: 16, marginBottom: 24 }}>
          <Typography.SmallBody foreground="subtitleText" textAlign="center">
            <FormattedMessage
              id="LVF4/Q"
              defaultMessage="The Ethereum vault and its data are bound to your device. Please use the device on which you created your Ethereum vault to successfully complete ETH transactions."
            />
          </Typography.SmallBody>
        </View>
        <Button.ModalSafe size="M" onPress={closeEthWalletNotInDeviceModal}>
          {formatMessage({ id: 'gZlFBP', defaultMessage: 'Okay' })}
        </Button.ModalSafe>
      </View>
    </Modal>
  );
}
