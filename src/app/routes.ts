import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Currency } from '@corvane/constants/api';
import type { AssetType, SendDestinationType } from '@corvane/constants/assets';
import type { AccountsStackParams, ChangePasswordStackParams } from '@/modules/authentication/routes';
import type { CardsStackParams } from '@/modules/cards/routes';
import type { LearnRoutes } from '@/modules/learn/routes';
import type { PriceAlertsStackParams } from '@/modules/priceAlerts/routes';
import type { OnboardingStackAuthenticatedParams } from '@/modules/signUp/routes';
import type { TradingStackParams } from '@/modules/trading/routes';
import type { TransactionsStackParams, TransactionsV2StackParams } from '@/modules/transactions/routes';
import type {
  BTCCreateVaultStackParams,
  ETHCreateVaultStackParams,
  MPCCreateVaultStackParams,
} from '@/modules/vaults/routes';
import type { BitcoinWalletStackParams } from '@/modules/wallet/routes';
import type { WealthStackParams } from '@/modules/wealth/routes';

/** The tabs. "Wealth" holds the cards, the portfolio lives under "Home". */
export type HubParams = {
  Home: NavigatorScreenParams<WealthStackParams> | undefined;
  Trade: NavigatorScreenParams<TradingStackParams> | undefined;
  Wealth: NavigatorScreenParams<CardsStackParams> | undefined;
  Profile: undefined;
};

export type AuthenticatedStackParams = LearnRoutes & {
  Hub: NavigatorScreenParams<HubParams> | undefined;
  QRCodeReaderModal: { currency: Currency; isCustody: boolean; source: AssetType; target: SendDestinationType };
  BTCCreateVault: NavigatorScreenParams<BTCCreateVaultStackParams> | undefined;
  ETHCreateVault: NavigatorScreenParams<ETHCreateVaultStackParams> | undefined;
  MPCCreateVault: NavigatorScreenParams<MPCCreateVaultStackParams> | undefined;
  ChangePassword: NavigatorScreenParams<ChangePasswordStackParams> | undefined;
  BitcoinWallet: NavigatorScreenParams<BitcoinWalletStackParams>;
  RestoreETHWallet: undefined;
  PersonalInformation: undefined;
  PersonalInformationChatbot: undefined;
  ContactInformation: undefined;
  ContactInformationChatbot: undefined;
  BtcVaultSettings: undefined;
  EthVaultSettings: undefined;
  MpcVaultSettings: undefined;
  Security: undefined;
  TwoFactorSetup: undefined;
  TwoFactorDisable: undefined;
  Notifications: undefined;
  SupportChatbot: undefined;
  SupportConfirmation: undefined;
  LanguageSettings: undefined;
  LegalSection: undefined;
  TransactionLimitsScreen: undefined;
  PriceAlertsStack: NavigatorScreenParams<PriceAlertsStackParams> | undefined;
  TransactionsStack: NavigatorScreenParams<TransactionsStackParams>;
  TransactionsV2: NavigatorScreenParams<TransactionsV2StackParams>;
};

export type RootStackParams = {
  Authenticated: NavigatorScreenParams<AuthenticatedStackParams> | undefined;
  Unauthenticated: NavigatorScreenParams<AccountsStackParams> | undefined;
  OnboardingAuthenticated: NavigatorScreenParams<OnboardingStackAuthenticatedParams> | undefined;
};
