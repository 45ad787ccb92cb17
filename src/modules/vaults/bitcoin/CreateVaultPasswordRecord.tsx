import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { usePasswordValidator } from '@corvane/utils/usePasswordValidator';
import { VaultPasswordForm } from './VaultPasswordForm';

export function CreateVaultPasswordRecord() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { validatePassword } = usePasswordValidator();
  return (
    <VaultPasswordForm
      screenEvent={EventNames.WALLET_BTC_CREATE_ENTER_PASSWORD_SCREEN}
      title={formatMessage({ id: 'dLWO9h', defaultMessage: 'Enter Vault Password' })}
      suggestStrongPassword
      findError={(password) => validatePassword(password).errors[0]}
      onSubmit={(walletPassword) => navigate('BTCCreateVaultConfirmPasswordRecord', { walletPassword })}
    />
  );
}
