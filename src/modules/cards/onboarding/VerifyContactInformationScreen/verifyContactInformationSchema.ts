import { isValidPhoneNumber } from 'libphonenumber-js/min';
import type { IntlShape } from 'react-intl';
import { object, string } from 'yup';
import { phoneCodes } from '@corvane/constants/countryDialingCodes';

export const isValidPhoneCode = (code: string) => phoneCodes.includes(code);

export const verifyContactInformationSchema = ({ formatMessage }: IntlShape) => {
  const invalidNumber = formatMessage({ id: 'oR2Zwh', defaultMessage: 'Phone number is invalid' });
  return object({
    phoneNumberCountryCode: string()
      .required(formatMessage({ id: 'Gzrugu', defaultMessage: 'Country Code is required' }))
      .test(
        'phoneNumberCountryCode',
        formatMessage({ id: '/uDc6u', defaultMessage: 'Country Code is invalid' }),
        isValidPhoneCode,
      ),
    phoneNumber: string()
      .required(formatMessage({ id: 'UHu1T/', defaultMessage: 'Phone number is required' }))
      .test('isOnlyNumber', invalidNumber, (number) => /^[0-9-\s]+$/.test(number))
      .test('isValidPhoneNumber', invalidNumber, (number, { parent }) =>
        isValidPhoneNumber(`${parent.phoneNumberCountryCode}${number}`),
      ),
  });
};
