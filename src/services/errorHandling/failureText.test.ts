import { createIntl } from 'react-intl';
import { KEYCHAIN_ERRORS } from '@/services/keychain/KeychainService';
import { NotConfirmedError } from '@/services/vaultKeys/confirmedPayment';
import { failureText } from './failureText';
import { InvariantError } from './InvariantError';

test.each([
  ['a broken assumption', new InvariantError('There is no alert.'), 'Something seems to be wrong.'],
  ['another payment than the confirmed one', new NotConfirmedError(), /Nothing was sent/],
  ['a refused prompt', new Error(KEYCHAIN_ERRORS.AUTHENTICATION_CANCELLED), 'Please confirm your biometrics.'],
  ['a phone without biometrics', new Error('Device signature: notCompatible'), /requires biometrics/],
  ['a phone that takes no finger for now', new Error('Device signature: Too many attempts.'), /Unlock your phone/],
  ['what a server says', new Error('Not today'), 'Not today'],
])('%s has words for customers', (_what, error, text) =>
  expect(failureText(error, createIntl({ locale: 'en', onError: () => {} }))).toMatch(text),
);
