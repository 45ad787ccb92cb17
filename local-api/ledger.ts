// What the service knows: its customers, each a record of their own. It lives in memory and starts anew with the server.
import { createHash, createHmac, randomUUID } from 'node:crypto';
import { clock } from './clock';
import { type CustomerName, seedCustomers } from './seeds';

export type Customer = {
  id: string;
  email: string;
  /** As the app sends it: the hex SHA-256 digest of the password. */
  passwordDigest: string;
  isVerified: boolean;
  twoFactorEnabled: boolean;
  firstName: string;
  lastName: string;
  createdAt: string;
  clientSecret: string;
  isFraudWarningChecked: boolean;
  tutorialTimesSeen: number;
  tutorialLastSeenAt: string | null;
};

export type Session = { customerId: string; generation: number };

export const digestOf = (password: string) => createHash('sha256').update(password).digest('hex');

const customers = new Map<string, Customer>();

export const findCustomer = (id: string) => customers.get(id);
export const findCustomerByEmail = (email: string) =>
  [...customers.values()].find((customer) => customer.email === email.trim().toLowerCase());

export type NewCustomer = Partial<Customer> & { password?: string };

export function addCustomer({ password = 'Corvane-demo-1', ...given }: NewCustomer = {}) {
  const id = given.id ?? randomUUID();
  const customer: Customer = {
    id,
    email: `${id}@corvane.example`,
    passwordDigest: digestOf(password),
    isVerified: true,
    twoFactorEnabled: false,
    firstName: 'Alex',
    lastName: 'Berger',
    createdAt: clock.iso(),
    clientSecret: digestOf(`client-secret-${id}`),
    isFraudWarningChecked: false,
    tutorialTimesSeen: 0,
    tutorialLastSeenAt: null,
    ...given,
  };
  customers.set(id, customer);
  return customer;
}

export function startOver() {
  customers.clear();
  for (const [name, seed] of Object.entries(seedCustomers)) addCustomer({ id: name as CustomerName, ...seed });
}

// Tokens are signed, so that an altered one is refused, and carry their own end.
const TOKEN_KEY = 'local-api';
const ACCESS_LIFETIME = 15 * 60_000;
const REFRESH_LIFETIME = 30 * 24 * 3_600_000;
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signatureOf = (body: string) => createHmac('sha256', TOKEN_KEY).update(body).digest('base64url');

type Claims = { sub: string; use: 'access' | 'refresh' | 'mfa'; exp: number; jti: string };
const revoked = new Set<string>();

export function issueToken(customerId: string, use: Claims['use'], lifetime: number) {
  const claims: Claims = { sub: customerId, use, exp: Math.floor((clock.now() + lifetime) / 1000), jti: randomUUID() };
  const body = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${body}.${signatureOf(body)}`;
}

export const issueTokens = (customerId: string) => ({
  accessToken: issueToken(customerId, 'access', ACCESS_LIFETIME),
  refreshToken: issueToken(customerId, 'refresh', REFRESH_LIFETIME),
});

/** The customer whom a token names, or undefined for one that is altered, expired, revoked or of another use. */
export function customerOfToken(token: string, use: Claims['use']) {
  const [header, payload, signature] = token.split('.');
  if (!payload || signature !== signatureOf(`${header}.${payload}`)) return undefined;
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
  const isValid = claims.use === use && claims.exp * 1000 > clock.now() && !revoked.has(claims.jti);
  return isValid ? findCustomer(claims.sub) : undefined;
}

export function revokeToken(token: string) {
  const payload = token.split('.')[1];
  if (payload) revoked.add((JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims).jti);
}

startOver();
