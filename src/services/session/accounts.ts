import { KeychainService } from '@/services/keychain/KeychainService';

const ACCESS_TOKEN = 'accounts:accessToken';
const REFRESH_TOKEN = 'accounts:refreshToken';

export type Tokens = { accessToken: string; refreshToken: string };

/** Seconds since the epoch at which a token ends; undefined when it doesn't tell. */
const expiryOf = (token: string) => {
  try {
    const payload = (token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/');
    const { exp } = JSON.parse(atob(payload)) as { exp?: unknown };
    return typeof exp === 'number' ? exp : undefined;
  } catch {
    return undefined;
  }
};

/** The old tokens go first: an app that ends or a keychain that fails halfway must not leave those of two sessions. */
const replaceTokens = async ({ accessToken, refreshToken }: Tokens) => {
  await accounts.clearTokens();
  try {
    await KeychainService.upsertKeychain(ACCESS_TOKEN, ACCESS_TOKEN, accessToken);
    await KeychainService.upsertKeychain(REFRESH_TOKEN, REFRESH_TOKEN, refreshToken);
  } catch (error) {
    await accounts.clearTokens();
    throw error;
  }
};
let replacing: Promise<void> | undefined;

/** The signed-in user's tokens. Both are stored or none counts. */
export const accounts = {
  /** Waits for tokens that are just being replaced, or a request would go out without any. */
  getTokens: async (): Promise<Tokens | undefined> => {
    await replacing?.catch(() => {});
    const [access, refresh] = await Promise.all([
      KeychainService.getFromKeychain(ACCESS_TOKEN, ACCESS_TOKEN),
      KeychainService.getFromKeychain(REFRESH_TOKEN, REFRESH_TOKEN),
    ]);
    return access?.value && refresh?.value ? { accessToken: access.value, refreshToken: refresh.value } : undefined;
  },

  storeTokens: (tokens: Tokens) => (replacing = replaceTokens(tokens)),

  clearTokens: async () => {
    await KeychainService.deleteFromKeychain(ACCESS_TOKEN, ACCESS_TOKEN);
    await KeychainService.deleteFromKeychain(REFRESH_TOKEN, REFRESH_TOKEN);
  },

  isRefreshTokenExpired: async () => {
    const expiry = expiryOf((await accounts.getTokens())?.refreshToken ?? '');
    return expiry === undefined || expiry * 1000 <= Date.now();
  },

  /** Fetches and stores new tokens. The transport puts the real one here, since the error link can't import it. */
  refreshTokens: async (): Promise<void> => {
    throw new Error('The accounts transport is not loaded.');
  },
};

export type AccountsClient = typeof accounts;
