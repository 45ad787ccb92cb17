import { FormattedMessage, useIntl } from 'react-intl';
import { Button } from '@kit/Button';
import { Page } from '@kit/Page';
import { Typography } from '@kit/Typography';
import { useLogout } from '@/services/session/useLogout';

export function ControlCenterContainer() {
  const { formatMessage } = useIntl();
  const { logoutCompletely } = useLogout();
  return (
    <Page windowHorizontalInset topSpacing={24} gap={24}>
      <Typography.Header4 accessibilityRole="header">
        <FormattedMessage id="TwyMau" defaultMessage="Account" />
      </Typography.Header4>
      <Button variant="hollow" onPress={logoutCompletely}>
        {formatMessage({ id: 'H0JBH6', defaultMessage: 'Log Out' })}
      </Button>
    </Page>
  );
}
