import { KeychainService } from '@/services/keychain/KeychainService';

/** Label and key. The app lock must tell a system's question from a customer who left. */
const ITEM = 'native_notification_alert_in_foreground';

export const setNativeNotificationsAlertInForeground = (isComing: boolean) =>
  KeychainService.upsertKeychain(ITEM, ITEM, JSON.stringify(isComing));

export const isNativeNotificationsAlertInForeground = async () => {
  const item = await KeychainService.getFromKeychain(ITEM, ITEM).catch(() => undefined);
  return item?.value === 'true';
};
