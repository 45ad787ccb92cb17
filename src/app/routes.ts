import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AccountsStackParams } from '@/modules/authentication/routes';

export type HubParams = {
  Home: undefined;
  Trade: undefined;
  Wealth: undefined;
  Profile: undefined;
};

export type AuthenticatedStackParams = {
  Hub: NavigatorScreenParams<HubParams> | undefined;
};

export type RootStackParams = {
  Authenticated: NavigatorScreenParams<AuthenticatedStackParams> | undefined;
  Unauthenticated: NavigatorScreenParams<AccountsStackParams> | undefined;
};
