import { FormattedMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { Button } from '@kit/Button';
import { Modal } from '@kit/Modal';
import { Typography } from '@kit/Typography';
import { SmsCodeInput } from '@/components/SmsCodeInput';
import { ButtonRow } from '@/services/modals/ButtonRow';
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
    <Modal visible={isVisible} onDismiss={onDismiss}>
      <View style={{ padding: 24, gap: 24 }}>
        <Typography.Body fontWeight="bold" textAlign="center">
          <FormattedMessage id="+HU5/U" defaultMessage="Confirm Transaction" />
        </Typography.Body>
        <SmsCodeInput code={smsCode} onChange={onSmsCodeChange} autoFocus editable={!loading} />
        <Countdown expiresAt={props.challengeExpiresAt} />
        <ButtonRow>
          <Button variant="hollow" size="M" onPress={onCancel}>
            {formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })}
          </Button>
          <Button size="M" disabled={loading || !validateSmsCode(smsCode)} onPress={onConfirm}>
            {formatMessage({ id: 'N2IrpM', defaultMessage: 'Confirm' })}
          </Button>
        </ButtonRow>
      </View>
    </Modal>
  );
}
