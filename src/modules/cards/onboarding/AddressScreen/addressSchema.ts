import type { IntlShape } from 'react-intl';
import { object } from 'yup';
import { atLeast, atMost, typedText } from '../textRules';

export const addressSchema = ({ formatMessage }: IntlShape) =>
  object({
    addressField1: typedText(
      atLeast(
        2,
        formatMessage({ id: '743D8s', defaultMessage: 'Address line 1 should be at least 2 characters long.' }),
      ),
      atMost(
        80,
        formatMessage({ id: 'ulodkl', defaultMessage: 'Address line 1 should be at most 80 characters long.' }),
      ),
    ),
    addressField2: typedText(
      atMost(
        80,
        formatMessage({ id: 'ZpRt22', defaultMessage: 'Address line 2 should be at most 80 characters long.' }),
      ),
    ),
    city: typedText(atLeast(1, formatMessage({ id: 'W435jR', defaultMessage: 'City is required' }))),
    postalCode: typedText(atLeast(1, formatMessage({ id: 'rZej00', defaultMessage: 'Post code is required' }))),
    state: typedText(
      atLeast(2, formatMessage({ id: 'AVqqmp', defaultMessage: 'State should be at least 2 characters long.' })),
      atMost(80, formatMessage({ id: 'Z2bTsq', defaultMessage: 'State should be at most 80 characters long.' })),
    ),
    /** The country's code. */
    residenceText: typedText(atLeast(1, formatMessage({ id: 'zM/XoP', defaultMessage: 'Please select a country' }))),
  });
