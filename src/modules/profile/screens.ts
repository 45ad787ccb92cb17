import type { StackScreens } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import type { ProfileRoutes } from './routes';

export const profileScreens: StackScreens<ProfileRoutes> = {
  PersonalInformation: lazyScreen(
    () => import('./PersonalInformation/PersonalInformationContainer'),
    'PersonalInformationContainer',
  ),
  PersonalInformationChatbot: lazyScreen(
    () => import('./SupportChat/PersonalInformationChatbotContainer'),
    'PersonalInformationChatbotContainer',
  ),
  ContactInformation: lazyScreen(
    () => import('./ContactInformation/ContactInformationContainer'),
    'ContactInformationContainer',
  ),
  ContactInformationChatbot: lazyScreen(
    () => import('./SupportChat/ContactInformationChatbotContainer'),
    'ContactInformationChatbotContainer',
  ),
  BtcVaultSettings: lazyScreen(() => import('./VaultSettings/BtcVaultSettings'), 'BtcVaultSettings'),
  EthVaultSettings: lazyScreen(() => import('./VaultSettings/EthVaultSettings'), 'EthVaultSettings'),
  MpcVaultSettings: lazyScreen(() => import('./VaultSettings/MpcVaultSettings'), 'MpcVaultSettings'),
  Security: lazyScreen(() => import('./Security/SecurityContainer'), 'SecurityContainer'),
  TwoFactorSetup: lazyScreen(() => import('./TwoFactor/TwoFactorSetupContainer'), 'TwoFactorSetupContainer'),
  TwoFactorDisable: lazyScreen(() => import('./TwoFactor/TwoFactorDisableContainer'), 'TwoFactorDisableContainer'),
  Notifications: lazyScreen(() => import('./Notifications/NotificationsScreen'), 'NotificationsScreen'),
  SupportChatbot: lazyScreen(() => import('./SupportChat/SupportChatbotContainer'), 'SupportChatbotContainer'),
  SupportConfirmation: lazyScreen(() => import('./SupportChat/SupportConfirmation'), 'SupportConfirmation'),
  LanguageSettings: lazyScreen(() => import('./LanguageSettings/LanguageSettings'), 'LanguageSettings'),
  LegalSection: lazyScreen(() => import('./LegalSection/LegalSectionContainer'), 'LegalSectionContainer'),
  TransactionLimitsScreen: lazyScreen(
    () => import('./TransactionLimitsScreen/TransactionLimitsScreen'),
    'TransactionLimitsScreen',
  ),
};
