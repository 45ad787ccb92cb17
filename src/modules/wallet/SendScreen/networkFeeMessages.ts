import { defineMessages, type MessageDescriptor } from 'react-intl';

/** The line that shows the fee chosen for a payment. */
export const networkFeeMessages: Record<'BTC' | 'ETH', MessageDescriptor> = defineMessages({
  BTC: { id: 'Qa7yCU', defaultMessage: '{networkFee} satoshi / byte' },
  ETH: { id: 'NdWjC/', defaultMessage: '{networkFee} GWei' },
});
