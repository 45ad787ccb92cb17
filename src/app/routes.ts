import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AccountsStackParams, ChangePasswordStackParams } from '@/modules/authentication/routes';
import type { CardsStackParams } from '@/modules/cards/routes';
import type { LearnRoutes } from '@/modules/learn/routes';
import type { PriceAlertsStackParams } from '@/modules/priceAlerts/routes';
import type { ProfileRoutes } from '@/modules/profile/routes';
import type { OnboardingStackAuthenticatedParams } from '@/modules/signUp/routes';
import type { TradingStackParams } from '@/modules/trading/routes';
import type { TransactionsStackParams, TransactionsV2StackParams } from '@/modules/transactions/routes';
import type {
  BTCCreateVaultStackParams,
  ETHCreateVaultStackParams,
  MPCCreateVaultStackParams,
} from '@/modules/vaults/routes';
import type { BitcoinWalletStackParams, Transfer } from '@/modules/wallet/routes';
import type { WealthStackParams } from '@/modules/wealth/routes';

/** The tabs. "Wealth" holds the cards, the portfolio lives under "Home". */
export type HubParams = {
  Home: NavigatorScreenParams<WealthStackParams> | undefined;
  Trade: NavigatorScreenParams<TradingStackParams> | undefined;
  Wealth: NavigatorScreenParams<CardsStackParams> | undefined;
  Profile: undefined;
};

export type AuthenticatedStackParams = ProfileRoutes &
  LearnRoutes & {
    Hub: NavigatorScreenParams<HubParams> | undefined;
    QRCodeReaderModal: Transfer;
    BTCCreateVault: NavigatorScreenParams<BTCCreateVaultStackParams> | undefined;
    ETHCreateVault: NavigatorScreenParams<ETHCreateVaultStackParams> | undefined;
    MPCCreateVault: NavigatorScreenParams<MPCCreateVaultStackParams> | undefined;
    ChangePassword: NavigatorScreenParams<ChangePasswordStackParams> | undefined;
    BitcoinWallet: NavigatorScreenParams<BitcoinWalletStackParams>;
    RestoreETHWallet: undefined;
    PriceAlertsStack: NavigatorScreenParams<PriceAlertsStackParams> | undefined;
    TransactionsStack: NavigatorScreenParams<TransactionsStackParams>;
    TransactionsV2: NavigatorScreenParams<TransactionsV2StackParams>;
  };

export type RootStackParams = {
  Authenticated: NavigatorScreenParams<AuthenticatedStackParams> | undefined;
  Unauthenticated: NavigatorScreenParams<AccountsStackParams> | undefined;
  OnboardingAuthenticated: NavigatorScreenParams<OnboardingStackAuthenticatedParams> | undefined;
};
