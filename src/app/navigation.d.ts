import type { AccountsStackParams } from '@/modules/authentication/routes';
import type { AuthenticatedStackParams, HubParams, RootStackParams } from './routes';

declare global {
  namespace ReactNavigation {
    // Any screen can open any route, so `useNavigation()` knows them all.
    interface RootParamList extends RootStackParams, AuthenticatedStackParams, HubParams, AccountsStackParams {}
  }
}
