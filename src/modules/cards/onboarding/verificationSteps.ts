import { defineMessages } from 'react-intl';

/** The three steps to a verified account, in their order. */
export const verificationSteps = {
  personalInformation: defineMessages({
    header: { id: '5m9eHD', defaultMessage: 'Step 1' },
    text: { id: 'r7nuea', defaultMessage: 'Provide personal information' },
  }),
  phoneNumber: defineMessages({
    header: { id: 'liqHzt', defaultMessage: 'Step 2' },
    text: { id: 'QofabW', defaultMessage: 'Verify your phone number' },
  }),
  identity: defineMessages({
    header: { id: 'S8YOEj', defaultMessage: 'Step 3' },
    text: { id: 'AktUcb', defaultMessage: 'Verify your identity' },
  }),
};
