import sdk from '@sumsub/react-native-mobilesdk-module';
import type { IdentityVerification } from './types';

export const identityVerification: IdentityVerification = {
  createCheck: ({ token, fetchToken, onStatusChanged, onLog, isDebug }) =>
    sdk
      .init(token, fetchToken)
      .withHandlers({
        onStatusChanged: ({ prevStatus, newStatus }) => onStatusChanged(prevStatus, newStatus),
        onLog: ({ message }) => onLog(message),
      })
      .withDebug(isDebug)
      .withAnalyticsEnabled(false)
      .withLocale('en')
      .build(),
};
