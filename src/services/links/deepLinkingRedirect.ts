import { KeychainService } from '@/services/keychain/KeychainService';

/** Label and key of the keychain item with the screen that a link asked for while nobody was signed in. */
export const REDIRECTION_KEY = 'REDIRECTION_KEY';

type Redirect = { screen: string; params: object };

const home: Redirect = { screen: 'Authenticated', params: {} };

const read = (text: string): Redirect => {
  try {
    const { screen, params } = JSON.parse(text);
    return typeof screen === 'string' ? { screen, params: params ?? {} } : home;
  } catch {
    return home;
  }
};

export const setDeepLinkingRedirect = (screen: string, params: object) =>
  KeychainService.upsertKeychain(REDIRECTION_KEY, REDIRECTION_KEY, JSON.stringify({ screen, params }));

export const forgetDeepLinkingRedirect = () => KeychainService.deleteFromKeychain(REDIRECTION_KEY, REDIRECTION_KEY);

/** Where to go after a sign-in. A stored screen is opened once. */
export const getDeepLinkingRedirect = async () => {
  const item = await KeychainService.getFromKeychain(REDIRECTION_KEY, REDIRECTION_KEY);
  if (!item?.value) return home;
  forgetDeepLinkingRedirect().catch(() => {});
  return read(item.value);
};
