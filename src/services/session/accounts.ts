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

const readKeychain = async (): Promise<Tokens | undefined> => {
  const [access, refresh] = await Promise.all([
    KeychainService.getFromKeychain(ACCESS_TOKEN, ACCESS_TOKEN),
    KeychainService.getFromKeychain(REFRESH_TOKEN, REFRESH_TOKEN),
  ]);
  return access?.value && refresh?.value ? { accessToken: access.value, refreshToken: refresh.value } : undefined;
};

/** In memory: every request needs them, and a phone's keychain can take half a second for each item. */
let held: Promise<Tokens | undefined> | undefined;

/** The keychain is read once after a start; until it has answered, the next one who asks tries again. */
const read = () => {
  const reading = (held ??= readKeychain());
  reading.catch(() => {
    if (held === reading) held = undefined;
  });
  return reading;
};

const remove = async () => {
  held = Promise.resolve(undefined); // whatever the keychain says: the app itself uses them no more
  let isGone = true;
  for (const item of [ACCESS_TOKEN, REFRESH_TOKEN])
    isGone = (await KeychainService.deleteFromKeychain(item, item)) && isGone;
  if (!isGone) throw new Error('The keychain refused to delete the session.');
};

/** The old tokens go first: an app that ends or a keychain that fails halfway must not leave those of two sessions. */
const replace = async ({ accessToken, refreshToken }: Tokens) => {
  await remove();
  try {
    await KeychainService.upsertKeychain(ACCESS_TOKEN, ACCESS_TOKEN, accessToken);
    await KeychainService.upsertKeychain(REFRESH_TOKEN, REFRESH_TOKEN, refreshToken);
    held = Promise.resolve({ accessToken, refreshToken });
  } catch (error) {
    await remove().catch(() => {});
    throw error;
  }
};

/** One change at a time: tokens that are stored while somebody signs out would outlive the sign-out. */
let lastChange: Promise<void> = Promise.resolve();
const inTurn = (change: () => Promise<void>) => (lastChange = lastChange.catch(() => {}).then(change));

/** The access token that the last refresh has replaced. */
let refreshedToken: string | undefined;

/** The signed-in user's tokens. Both are stored or none counts. */
export const accounts = {
  /** Waits for tokens that are just being replaced, or a request would go out without any. */
  getTokens: async () => {
    await lastChange.catch(() => {});
    return read();
  },

  storeTokens: (tokens: Tokens) =>
    inTurn(() => {
      refreshedToken = undefined;
      return replace(tokens);
    }),

  /** Whoever signed out meanwhile stays signed out, and whoever signed in keeps the new session. */
  continueSession: (tokens: Tokens | undefined, fresh: Tokens | undefined) =>
    inTurn(async () => {
      if ((await read())?.refreshToken !== tokens?.refreshToken) throw new Error('The session has changed.');
      if (fresh) {
        refreshedToken = tokens?.accessToken;
        return replace(fresh);
      }
      await remove();
      throw new Error('The session could not be refreshed.');
    }),

  clearTokens: () => inTurn(remove),

  /** Whether the session with that access token goes on with the stored one, which can be another customer's. */
  isContinued: (accessToken: string) => accessToken === refreshedToken,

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
