import { randomUUID } from 'node:crypto';
import { clock } from '../clock';
import { type ApiContext, customerOf } from '../context';
import {
  addCustomer,
  type Customer,
  customerOfToken,
  findCustomer,
  findCustomerByEmail,
  issueToken,
  issueTokens,
  revokeToken,
} from '../ledger';
import { refusal, unauthenticated } from '../refusal';
import { SMS_CODE } from '../seeds';

type AuthenticateArguments = {
  serviceName: string;
  params: { user?: { email?: string }; password?: string; code?: string; mfaToken?: string };
};

const loginResult = (customer: Customer) => ({
  __typename: 'LoginResult',
  sessionId: randomUUID(),
  tokens: issueTokens(customer.id),
  user: { id: customer.id, anonymousId: null },
});

const wrongCode = () => refusal('ACCOUNTS.WRONG_CODE', 'This code is not valid. Please try again.');

const withPassword = ({ user, password, code }: AuthenticateArguments['params']) => {
  const customer = findCustomerByEmail(user?.email ?? '');
  if (!customer || customer.passwordDigest !== password)
    throw refusal('ACCOUNTS.INVALID_CREDENTIALS', 'Wrong email or password. Please try again.');
  if (code === 'AUTHENTICATE_TEMPORAL_UNVERIFIED_USER') return loginResult(customer);
  if (!customer.isVerified)
    throw refusal('ACCOUNTS.EMAIL_NOT_VERIFIED', 'Please verify your email address before you log in.');
  if (!customer.twoFactorEnabled) return loginResult(customer);
  if (code && code !== SMS_CODE) throw wrongCode();
  if (code) return loginResult(customer);
  return { __typename: 'MultiFactorResult', mfaToken: issueToken(customer.id, 'mfa', 10 * 60_000) };
};

const withSmsCode = ({ mfaToken, code }: AuthenticateArguments['params']) => {
  const customer = customerOfToken(mfaToken ?? '', 'mfa');
  if (!customer) throw refusal('ACCOUNTS.MFA_EXPIRED', 'Your login has expired. Please start again.');
  if (code !== SMS_CODE) throw wrongCode();
  revokeToken(mfaToken ?? '');
  return loginResult(customer);
};

const tutorials = (customer: Customer) => ({
  wealthPortfolioItemsTutorial: { timesSeen: customer.tutorialTimesSeen, lastSeenAt: customer.tutorialLastSeenAt },
});

export const user = {
  Query: {
    user: (_root: unknown, _args: object, context: ApiContext) => customerOf(context),
    isEmailVerified: (_root: unknown, { email }: { email: string }) => findCustomerByEmail(email)?.isVerified ?? false,
    userVerificationById: (_root: unknown, { userId }: { userId: string }) => findCustomer(userId) ?? null,
    userTutorials: (_root: unknown, _args: object, context: ApiContext) => tutorials(customerOf(context)),
  },
  Mutation: {
    authenticate: (_root: unknown, { serviceName, params }: AuthenticateArguments) => {
      if (serviceName === 'password') return withPassword(params);
      if (serviceName === 'mfa') return withSmsCode(params);
      throw refusal('ACCOUNTS.UNKNOWN_SERVICE', 'This way of logging in is not known.');
    },
    refreshTokens: (_root: unknown, { refreshToken }: { refreshToken: string }) => {
      const customer = customerOfToken(refreshToken, 'refresh');
      if (!customer) throw unauthenticated();
      revokeToken(refreshToken);
      return loginResult(customer);
    },
    logout: (_root: unknown, _args: object, context: ApiContext) => {
      revokeToken(context.authorization ?? '');
      return true;
    },
    createUser: (_root: unknown, { user: given }: { user: { email: string; password: string } }) => {
      if (findCustomerByEmail(given.email))
        throw refusal('ACCOUNTS.EMAIL_ALREADY_EXISTS', 'An account with this email address already exists.');
      addCustomer({ email: given.email.trim().toLowerCase(), passwordDigest: given.password, isVerified: false });
      return true;
    },
    dismissFraudWarning: (_root: unknown, _args: object, context: ApiContext) => {
      customerOf(context).isFraudWarningChecked = true;
      return true;
    },
    updateUserTutorials: (_root: unknown, _args: object, context: ApiContext) => {
      const customer = customerOf(context);
      customer.tutorialTimesSeen += 1;
      customer.tutorialLastSeenAt = clock.iso();
      return tutorials(customer);
    },
  },
  User: {
    locale: () => 'en',
    emails: ({ email, isVerified }: Customer) => [{ address: email, verified: isVerified }],
    meta: ({ firstName, lastName }: Customer) => ({ firstName, lastName }),
  },
};
