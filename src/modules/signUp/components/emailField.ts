import type { IntlShape } from 'react-intl';
import { string } from 'yup';
import { findEmailError } from '@corvane/utils/findEmailError';

/** For a new address. Who has an account may have an older one that this refuses. */
export const emailRule = (intl: IntlShape) =>
  string()
    .defined()
    .email(intl.formatMessage({ id: 'kZ7kzU', defaultMessage: 'Email is invalid' }))
    .test((email, { createError }) => {
      const message = findEmailError(intl, email);
      return message ? createError({ message }) : true;
    });

/** How a phone treats a field for an address. */
export const emailInputProps = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  textContentType: 'emailAddress',
  autoComplete: 'email',
} as const;
