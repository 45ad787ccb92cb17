import { defineMessages } from 'react-intl';

/** The main button of a withdrawal that is confirmed by SMS, by `ProgressState`. */
export const ctaMessages = defineMessages({
  Initiating: { id: 'qMikc2', defaultMessage: 'Initiate' },
  Initiated: { id: 'QQIW9g', defaultMessage: 'Input SMS Code' },
  Confirmed: { id: 'JXdbo8', defaultMessage: 'Done' },
});
