import { Linking } from 'react-native';

/** Opens a link outside the app; fails when nothing on the phone can open it. */
export const openUrl = async (url: string) => {
  await Linking.openURL(url);
};
