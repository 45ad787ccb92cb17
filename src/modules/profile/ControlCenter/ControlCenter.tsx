import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { AssetType } from '@corvane/constants/assets';
import { envText } from '@corvane/constants/environment';
import { EventNames } from '@corvane/constants/events';
import { deviceInfo } from '@corvane/platform/deviceInfo';
import { formatFullName } from '@corvane/utils/textFormatting';
import { useBooleanFeatureFlag } from '@corvane/utils/useBooleanFeatureFlag';
import { Content } from '@kit/Content';
import { AlarmBell } from '@kit/Icons/AlarmBell';
import { BitcoinWallet2 } from '@kit/Icons/BitcoinWallet2';
import { EthereumWallet2 } from '@kit/Icons/EthereumWallet2';
import { HeadphonesCustomerSupport } from '@kit/Icons/HeadphonesCustomerSupport';
import { Limits } from '@kit/Icons/Limits';
import { Lock } from '@kit/Icons/Lock';
import { MessagesBubble } from '@kit/Icons/MessagesBubble';
import { MpcVault } from '@kit/Icons/MpcVault';
import { Profile } from '@kit/Icons/Profile';
import { ShieldLock } from '@kit/Icons/ShieldLock';
import type { ModalHandle } from '@kit/ModalV2';
import { openUrl } from '@kit/openUrl';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';
import { Touchable } from '@kit/Touchable';
import { Typography } from '@kit/Typography';
import { PortfolioSectionTitle } from '@/components/PortfolioSectionTitle';
import { useIsApprovedStrigaUser } from '@/services/bankingPartner/useIsApprovedStrigaUser';
import { screen } from '@/services/telemetry/analytics';
import { SettingsRow } from '../components/SettingsRow';
import { LogoutWarningModal } from './LogoutWarningModal';
import type { useControlCenter } from './useControlCenter';

const openHelpCenter = () => {
  openUrl(envText('HELP_CENTER_URL'));
  screen(EventNames.CONTROL_CENTRE_HELP_SUPPORT_SCREEN);
};

type ControlCenterProps = Omit<ReturnType<typeof useControlCenter>, 'loading'>;

export function ControlCenter({ firstName, biometryLabel, hasBtcVault, hasEthVault, openVault }: ControlCenterProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const logoutWarning = useRef<ModalHandle>(null);
  const isApproved = useIsApprovedStrigaUser();
  const [, hasMpcVault] = useBooleanFeatureFlag('MPC_WALLET_ENABLED');
  const [, offersVaults] = useBooleanFeatureFlag('LEGACY_VAULT_ENABLED');
  const documents = {
    termsAndConditions: formatMessage({ id: 'arPp4e', defaultMessage: 'Terms & Conditions' }),
    privacyPolicy: formatMessage({ id: 'vx0nkZ', defaultMessage: 'Privacy Policy' }),
  };
  return (
    <Page>
      <ScrollView contentContainerStyle={{ paddingTop: 24, paddingBottom: 32 }}>
        <Content windowHorizontalInset gap={4}>
          <Typography.SmallBody foreground="darkGrey" fontSize={12}>
            <FormattedMessage id="TwyMau" defaultMessage="Account" />
          </Typography.SmallBody>
          <Typography.Header3 numberOfLines={1} adjustsFontSizeToFit>
            {formatFullName(firstName)}
          </Typography.Header3>
        </Content>

        <PortfolioSectionTitle subtitle={formatMessage({ id: 'DEIv7e', defaultMessage: 'Guidance' })} />
        <SettingsRow
          icon={<Profile />}
          title={formatMessage({ id: 'RYiGdc', defaultMessage: 'Contact Information' })}
          description={formatMessage({ id: 'XFH5aH', defaultMessage: 'See your contact information' })}
          onPress={() => navigate('ContactInformation')}
        />
        <SettingsRow
          icon={<HeadphonesCustomerSupport />}
          title={formatMessage({ id: 'HqRNN8', defaultMessage: 'Support' })}
          description={formatMessage({ id: '6cpiCx', defaultMessage: 'Need help? Get in touch.' })}
          onPress={openHelpCenter}
        />

        {(hasBtcVault || hasEthVault || offersVaults) && (
          <PortfolioSectionTitle subtitle={formatMessage({ id: 's2zphO', defaultMessage: 'Vaults' })} />
        )}
        {(hasBtcVault || offersVaults) && (
          <SettingsRow
            icon={<BitcoinWallet2 />}
            title={formatMessage({ id: 'fgKBKs', defaultMessage: 'Bitcoin Vault' })}
            description={formatMessage({ id: 'kMlOQV', defaultMessage: 'Bitcoin vault settings.' })}
            onPress={() => openVault(AssetType.BtcVault)}
          />
        )}
        {(hasEthVault || offersVaults) && (
          <SettingsRow
            icon={<EthereumWallet2 />}
            title={formatMessage({ id: 'iDFOGy', defaultMessage: 'Ethereum Vault' })}
            description={formatMessage({ id: 'jDcPFu', defaultMessage: 'Ethereum vault settings.' })}
            onPress={() => openVault(AssetType.EthVault)}
          />
        )}
        {hasMpcVault && (
          <SettingsRow
            icon={<MpcVault />}
            title={formatMessage({ id: 'zbRhtE', defaultMessage: 'MPC Vault' })}
            description={formatMessage({ id: 'Ikqcjy', defaultMessage: 'Manage backup and recovery' })}
            onPress={() => navigate('MpcVaultSettings')}
          />
        )}

        <PortfolioSectionTitle subtitle={formatMessage({ id: 'yuiyES', defaultMessage: 'General Settings' })} />
        {isApproved && (
          <SettingsRow
            icon={<Limits />}
            title={formatMessage({ id: 'Wch2m2', defaultMessage: 'View transaction limits' })}
            onPress={() => navigate('TransactionLimitsScreen')}
          />
        )}
        <SettingsRow
          icon={<ShieldLock />}
          title={formatMessage({ id: 'Py189G', defaultMessage: 'Security' })}
          description={
            biometryLabel === undefined
              ? formatMessage({ id: 'v0oSIe', defaultMessage: 'Change password.' })
              : formatMessage(
                  { id: 'Wi5/v3', defaultMessage: 'Change password & {biometricType}.' },
                  { biometricType: biometryLabel },
                )
          }
          onPress={() => navigate('Security')}
        />
        <SettingsRow
          icon={<AlarmBell />}
          title={formatMessage({ id: 'difj9Z', defaultMessage: 'Enable Notifications' })}
          description={formatMessage({ id: 'v4N38q', defaultMessage: 'Push & email notifications.' })}
          onPress={() => navigate('Notifications')}
        />
        <SettingsRow
          icon={<MessagesBubble />}
          title={formatMessage({ id: 'y1Z3or', defaultMessage: 'Language' })}
          description={formatMessage({ id: 'TdfD9s', defaultMessage: 'Choose your language.' })}
          onPress={() => navigate('LanguageSettings')}
        />
        <SettingsRow
          icon={<Lock />}
          title={formatMessage({ id: '7oFrM6', defaultMessage: 'Legal' })}
          description={formatMessage(
            { id: 'SHnzq4', defaultMessage: 'Read our {termsAndConditions} and {privacyPolicy}.' },
            documents,
          )}
          onPress={() => navigate('LegalSection')}
        />

        <Content alignItems="center" topSpacing={32} gap={16}>
          <Touchable hitSlop={4} spacing={8} onPress={() => logoutWarning.current?.open()}>
            <Typography.Body fontWeight="semiBold">
              <FormattedMessage id="H0JBH6" defaultMessage="Log Out" />
            </Typography.Body>
          </Touchable>
          <Typography.Small foreground="darkGrey">
            {formatMessage(
              { id: 'MM8aow', defaultMessage: 'Version {version}' },
              { version: `${deviceInfo.appVersion}.${deviceInfo.buildNumber}` },
            )}
          </Typography.Small>
          {envText('REACT_APP_ENV') === 'staging' && (
            <Typography.Caption fontWeight="bold">{envText('REACT_APP_VERSION')}</Typography.Caption>
          )}
        </Content>
      </ScrollView>
      <LogoutWarningModal modalRef={logoutWarning} />
    </Page>
  );
}
