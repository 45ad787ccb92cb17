import { Platform } from 'react-native';
import { Adjust } from 'react-native-adjust';
import { AppTrackingStatus, type Tracking } from './types';

type Ask = (answer: (status: number) => void) => void;

/** Android has no such permission. */
const answerOf = (ask: Ask) =>
  Platform.OS === 'ios'
    ? new Promise<AppTrackingStatus>((resolve) => ask((status) => resolve(status as AppTrackingStatus)))
    : Promise.resolve(AppTrackingStatus.NotAvailable);

export const tracking: Tracking = {
  permission: () => answerOf((answer) => Adjust.getAppTrackingAuthorizationStatus(answer)),
  requestPermission: () => answerOf((answer) => Adjust.requestAppTrackingAuthorization(answer)),
};
