import { Linking } from 'react-native';

/** Opens a link outside the app. When nothing on the phone can open it, the page simply stays. */
export const openUrl = async (url: string) => {
  await Linking.openURL(url).catch(() => {});
};
