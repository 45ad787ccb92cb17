import { FormattedMessage, useIntl } from 'react-intl';
import { Content } from '@kit/Content';
import { ShieldLock } from '@kit/Icons/ShieldLock';
import { Typography } from '@kit/Typography';
import { accountsGraphQL } from '@/services/session/accountsGraphQL';
import { SettingsPage } from '../components/SettingsPage';
import { TwoFactorCodeForm } from './TwoFactorCodeForm';
import { useTwoFactorCode } from './useTwoFactorCode';

export function TwoFactorDisableContainer() {
  const { formatMessage } = useIntl();
  const code = useTwoFactorCode({
    isEnabling: false,
    confirm: accountsGraphQL.twoFactorUnset,
    confirmedMessage: formatMessage({ id: 'FaPIIg', defaultMessage: 'Two-factor authentication has been disabled' }),
  });
  return (
    <SettingsPage
      title={formatMessage({ id: '0onqf3', defaultMessage: 'Disable Two-Factor Authentication' })}
      topSpacing={24}
    >
      <Content windowHorizontalInset alignItems="center" gap={24}>
        <ShieldLock size="XL" />
        <Typography.Body textAlign="center">
          <FormattedMessage
            id="NgcEpJ"
            defaultMessage="To disable Two-Factor Authentication, please enter the 6-digit code from your authenticator app."
          />
        </Typography.Body>
        <TwoFactorCodeForm {...code} submitLabel={formatMessage({ id: 'Rw7iI7', defaultMessage: 'Disable' })} />
      </Content>
    </SettingsPage>
  );
}
