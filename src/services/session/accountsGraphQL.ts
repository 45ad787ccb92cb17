import { ApolloClient, ApolloLink, gql, HttpLink, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { envText } from '@corvane/constants/environment';
import { deviceInfo } from '@corvane/platform/deviceInfo';
import type { TwoFactorSecretInput } from '@/graphql/generated/inputs';
import { currentIntl } from '@/services/clientState/currentIntl';
import { getAppCheckToken } from '@/services/graphql/appCheck';
import { fetchInTime } from '@/services/graphql/fetchInTime';
import { accounts, type Tokens } from './accounts';
import { errorHandler } from './errorHandler';

type Document<Data, Variables> = TypedDocumentNode<Data, Variables>;

const REFRESH_TOKENS: Document<{ refreshTokens: { tokens: Tokens | null } | null }, Tokens> = gql`
  mutation refreshTokens($accessToken: String!, $refreshToken: String!) {
    refreshTokens(accessToken: $accessToken, refreshToken: $refreshToken) {
      sessionId
      tokens {
        refreshToken
        accessToken
      }
      user {
        anonymousId
        id
      }
    }
  }
`;
const LOGOUT: Document<{ logout: boolean }, Record<string, never>> = gql`
  mutation logout {
    logout
  }
`;
const VERIFY_EMAIL: Document<{ verifyEmail: boolean }, { token: string }> = gql`
  mutation verifyEmail($token: String!) {
    verifyEmail(token: $token)
  }
`;
const RESET_PASSWORD: Document<{ resetPassword: boolean }, { token: string; newPassword: string }> = gql`
  mutation resetPassword($token: String!, $newPassword: String!) {
    resetPassword(token: $token, newPassword: $newPassword)
  }
`;
const CHANGE_PASSWORD: Document<{ changePassword: boolean }, { oldPassword: string; newPassword: string }> = gql`
  mutation changePassword($oldPassword: String!, $newPassword: String!) {
    changePassword(oldPassword: $oldPassword, newPassword: $newPassword)
  }
`;
const TWO_FACTOR_SECRET: Document<{ twoFactorSecret: TwoFactorSecretInput | null }, Record<string, never>> = gql`
  query twoFactorSecret {
    twoFactorSecret {
      ascii
      base32
      hex
      qr_code_ascii
      qr_code_hex
      qr_code_base32
      google_auth_qr
      otpauth_url
    }
  }
`;
const TWO_FACTOR_SET: Document<{ twoFactorSet: boolean }, { secret: TwoFactorSecretInput; code: string }> = gql`
  mutation twoFactorSet($secret: TwoFactorSecretInput!, $code: String!) {
    twoFactorSet(secret: $secret, code: $code)
  }
`;
const TWO_FACTOR_UNSET: Document<{ twoFactorUnset: boolean }, { code: string }> = gql`
  mutation twoFactorUnset($code: String!) {
    twoFactorUnset(code: $code)
  }
`;

const addAppCheckToken = new SetContextLink(async ({ headers }) => ({
  headers: { ...headers, 'crvn-act': await getAppCheckToken() },
}));
const http = new HttpLink({
  uri: `${envText('REACT_APP_API_URL')}/graphql`,
  fetch: fetchInTime,
  headers: { 'user-agent': deviceInfo.userAgent() },
});

/** A second, small client for what concerns the session itself. It stays with the API of start-up. */
const transport = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.from([errorHandler, addAppCheckToken, http]),
  devtools: { enabled: false },
  defaultOptions: { query: { fetchPolicy: 'no-cache' }, mutate: { fetchPolicy: 'no-cache' } },
});

const asSignedInUser = async () => {
  const tokens = await accounts.getTokens();
  return { headers: tokens ? { Authorization: `Bearer ${tokens.accessToken}` } : {} };
};

/** An answer without an error is a success, whatever its value, unless it is a clear no. */
const refuseNo = (answer: boolean | null | undefined) => {
  if (answer === false)
    throw new Error(currentIntl().formatMessage({ id: 'P/OH5i', defaultMessage: 'Whoops, something went wrong.' }));
};

export const accountsGraphQL = {
  refreshTokens: async (tokens: Tokens) => {
    const { data } = await transport.mutate({ mutation: REFRESH_TOKENS, variables: tokens });
    return data?.refreshTokens?.tokens ?? undefined;
  },
  logout: async () => void (await transport.mutate({ mutation: LOGOUT, context: await asSignedInUser() })),
  verifyEmail: async (token: string) => {
    const { data } = await transport.mutate({ mutation: VERIFY_EMAIL, variables: { token } });
    refuseNo(data?.verifyEmail);
  },
  resetPassword: async (token: string, newPassword: string) => {
    const { data } = await transport.mutate({ mutation: RESET_PASSWORD, variables: { token, newPassword } });
    refuseNo(data?.resetPassword);
  },
  changePassword: async (oldPassword: string, newPassword: string) => {
    const variables = { oldPassword, newPassword };
    const context = await asSignedInUser();
    const { data } = await transport.mutate({ mutation: CHANGE_PASSWORD, variables, context });
    refuseNo(data?.changePassword);
  },
  getTwoFactorSecret: async () => {
    const { data } = await transport.query({ query: TWO_FACTOR_SECRET, context: await asSignedInUser() });
    return data?.twoFactorSecret ?? undefined;
  },
  twoFactorSet: async (secret: TwoFactorSecretInput, code: string) => {
    const variables = { secret: { ...secret, __typename: undefined } as TwoFactorSecretInput, code };
    const { data } = await transport.mutate({ mutation: TWO_FACTOR_SET, variables, context: await asSignedInUser() });
    refuseNo(data?.twoFactorSet);
  },
  twoFactorUnset: async (code: string) => {
    const context = await asSignedInUser();
    const { data } = await transport.mutate({ mutation: TWO_FACTOR_UNSET, variables: { code }, context });
    refuseNo(data?.twoFactorUnset);
  },
};

accounts.refreshTokens = async () => {
  const tokens = await accounts.getTokens();
  const fresh = tokens && (await accountsGraphQL.refreshTokens(tokens));
  await accounts.continueSession(tokens, fresh);
};
