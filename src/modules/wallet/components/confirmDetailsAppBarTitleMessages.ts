import { defineMessages } from 'react-intl';

/** The title of every page of a send, by the currency that is sent. */
export const confirmDetailsAppBarTitleMessages = defineMessages({
  BTC: { id: 'pfPnAu', defaultMessage: 'Send Bitcoin' },
  ETH: { id: 'Gfcl/v', defaultMessage: 'Send Ether' },
  USDC: { id: 'c9jAaj', defaultMessage: 'Send USDC' },
});
