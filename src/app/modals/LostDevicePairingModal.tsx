import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useToggleLostDevicePairingModalMutation } from '@/graphql/generated/modals';
import { BasicModal } from '@/services/modals/BasicModal';
import { useModalsState } from '@/services/modals/useModalsState';

export function LostDevicePairingModal() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const [toggle] = useToggleLostDevicePairingModalMutation();
  const close = () => toggle({ variables: { isOpened: false } });
  const goToRestoreWallet = async () => {
    await close();
    navigate('Authenticated', { screen: 'RestoreETHWallet' });
  };
  const loss = formatMessage({
    id: 'zLP5sP',
    defaultMessage:
      'It seems like your vault keys are no longer stored on this device. This can happen if you reinstalled the app or reset your device.',
  });
  const remedy = formatMessage({
    id: 'jYgecr',
    defaultMessage:
      'No worries, you can quickly restore your wallet in Control Centre, under Ethereum Wallet to continue your Corvane experience.',
  });
  return (
    <BasicModal
      isVisible={useModalsState()?.isLostDevicePairingModalOpen ?? false}
      onDismiss={close}
      title={formatMessage({ id: 'BEbOqj', defaultMessage: 'Oops!' })}
      body={`${loss} ${remedy}`}
      primaryButtonLabel={formatMessage({ id: 'zz6ObK', defaultMessage: 'Restore' })}
      onPrimaryButtonPress={goToRestoreWallet}
      secondaryButtonLabel={formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })}
      onSecondaryButtonPress={close}
    />
  );
}
