import { FormattedMessage, useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { Google } from '@kit/Icons/Google';
import { ListItem } from '@kit/ListItem';
import { Typography } from '@kit/Typography';
import { PortfolioSectionTitle } from '@/components/PortfolioSectionTitle';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { SettingsPage } from '../components/SettingsPage';
import { useGoogleDrive } from './useGoogleDrive';

/** Connects the MPC vault's backup with the customer's Google Drive. */
export function MpcVaultSettings() {
  const { formatMessage } = useIntl();
  const { isGoogleDriveAvailable, handleGoogleDriveLogin, handleLogout } = useGoogleDrive();
  useScreenOnComponentMount(EventNames.CONTROL_CENTRE_BTC_WALLET_SCREEN);
  return (
    <SettingsPage title={formatMessage({ id: 'Pdzty9', defaultMessage: 'Backup and Recovery' })}>
      <Content windowHorizontalInset>
        <Typography.Body fontSize={14} lineHeight={20}>
          <FormattedMessage
            id="1EEezG"
            defaultMessage="After deleting the app or getting a new device, you can recover key shares with the passprase."
          />
        </Typography.Body>
      </Content>
      <PortfolioSectionTitle
        subtitle={formatMessage({ id: 'rqMDUA', defaultMessage: 'CLOUD STORAGE STATUS' }).toUpperCase()}
      />
      <ListItem
        icon={<Google size="M" />}
        title={formatMessage({ id: 'tJ+DUz', defaultMessage: 'Google Drive Access' })}
        titleRight={
          <Button
            size="S"
            variant={isGoogleDriveAvailable ? 'hollow' : 'solid'}
            onPress={isGoogleDriveAvailable ? handleLogout : handleGoogleDriveLogin}
          >
            {isGoogleDriveAvailable
              ? formatMessage({ id: 'qj1uhz', defaultMessage: 'Disconnect' })
              : formatMessage({ id: '+vVZ/G', defaultMessage: 'Connect' })}
          </Button>
        }
      />
    </SettingsPage>
  );
}
