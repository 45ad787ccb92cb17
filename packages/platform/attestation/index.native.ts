import { getApp } from '@react-native-firebase/app';
import { getToken, initializeAppCheck, ReactNativeFirebaseAppCheckProvider } from '@react-native-firebase/app-check';
import type { Attestation } from './types';

let appCheck: ReturnType<typeof initializeAppCheck> | undefined;

export const attestation: Attestation = {
  initialize: async (debugTokens) => {
    const provider = new ReactNativeFirebaseAppCheckProvider();
    provider.configure({
      android: { provider: debugTokens ? 'debug' : 'playIntegrity', debugToken: debugTokens?.android },
      apple: {
        provider: debugTokens ? 'debug' : 'appAttestWithDeviceCheckFallback',
        debugToken: debugTokens?.ios,
      },
    });
    appCheck = initializeAppCheck(getApp(), { provider, isTokenAutoRefreshEnabled: true });
  },
  getToken: async () => {
    if (!appCheck) throw new Error('App attestation is not initialised yet.');
    return (await getToken(appCheck, false)).token;
  },
};
