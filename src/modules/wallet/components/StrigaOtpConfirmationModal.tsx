import { useIntl } from 'react-intl';
import { SmsCodeInput } from '@/components/SmsCodeInput';
import { BasicModal } from '@/services/modals/BasicModal';
import { Countdown } from './Countdown';

type StrigaOtpConfirmationModalProps = {
  isVisible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  onCancel: () => void;
  smsCode: string;
  onSmsCodeChange: (code: string) => void;
  validateSmsCode: (code: string) => boolean;
  loading: boolean;
  challengeExpiresAt?: string | null;
};

export function StrigaOtpConfirmationModal(props: StrigaOtpConfirmationModalProps) {
  const { isVisible, onDismiss, onConfirm, onCancel, smsCode, onSmsCodeChange, validateSmsCode, loading } = props;
  const { formatMessage } = useIntl();
  return (
    <BasicModal
      isVisible={isVisible}
      onDismiss={onDismiss}
      title={formatMessage({ id: '+HU5/U', defaultMessage: 'Confirm Transaction' })}
      secondaryButtonLabel={formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })}
      onSecondaryButtonPress={onCancel}
      primaryButtonLabel={formatMessage({ id: 'N2IrpM', defaultMessage: 'Confirm' })}
      onPrimaryButtonPress={onConfirm}
      isPrimaryButtonDisabled={loading || !validateSmsCode(smsCode)}
    >
      <SmsCodeInput code={smsCode} onChange={onSmsCodeChange} autoFocus editable={!loading} />
      <Countdown expiresAt={props.challengeExpiresAt} />
    </BasicModal>
  );
}
