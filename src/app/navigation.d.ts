import type { AccountsStackParams, ChangePasswordStackParams } from '@/modules/authentication/routes';
import type { CardsStackParams } from '@/modules/cards/routes';
import type { PriceAlertsStackParams } from '@/modules/priceAlerts/routes';
import type { OnboardingStackAuthenticatedParams, OnboardingStackUnauthenticatedParams } from '@/modules/signUp/routes';
import type { TradingStackParams } from '@/modules/trading/routes';
import type { TransactionsStackParams, TransactionsV2StackParams } from '@/modules/transactions/routes';
import type {
  BTCCreateVaultStackParams,
  ETHCreateVaultStackParams,
  MPCCreateVaultStackParams,
} from '@/modules/vaults/routes';
import type { BitcoinWalletStackParams } from '@/modules/wallet/routes';
import type { WealthStackParams } from '@/modules/wealth/routes';
import type { AuthenticatedStackParams, HubParams, RootStackParams } from './routes';

declare global {
  namespace ReactNavigation {
    // Any screen can open any route, so `useNavigation()` knows them all.
    interface RootParamList
      extends
        RootStackParams,
        AuthenticatedStackParams,
        HubParams,
        AccountsStackParams,
        ChangePasswordStackParams,
        OnboardingStackUnauthenticatedParams,
        OnboardingStackAuthenticatedParams,
        WealthStackParams,
        TradingStackParams,
        BitcoinWalletStackParams,
        TransactionsStackParams,
        TransactionsV2StackParams,
        PriceAlertsStackParams,
        CardsStackParams,
        BTCCreateVaultStackParams,
        ETHCreateVaultStackParams,
        MPCCreateVaultStackParams {}
  }
}
