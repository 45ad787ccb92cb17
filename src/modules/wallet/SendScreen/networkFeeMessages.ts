import { defineMessages, type MessageDescriptor } from 'react-intl';

/** The line that shows the fee chosen for a payment. */
export const networkFeeMessages: Record<'BTC' | 'ETH', MessageDescriptor> = defineMessages({
  BTC: { id: 'Qa7yCU', defaultMessage: '{networkFee} satoshi / byte' },
  ETH: { id: 'NdWjC/', defaultMessage: '{networkFee} GWei' },
});

/** What the line says while no fee is chosen. */
export const chooseFeeMessages: Record<'BTC' | 'ETH', MessageDescriptor> = defineMessages({
  BTC: { id: 'ML0qoj', defaultMessage: 'Adjust network fee' },
  ETH: { id: 'W+N4lw', defaultMessage: 'Adjust Gas Price Fee' },
});
