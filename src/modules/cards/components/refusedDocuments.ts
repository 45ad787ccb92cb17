import type { IntlShape } from 'react-intl';

/** An `InfoBox` for whoever may try the identity check once more. */
export const refusedDocuments = ({ formatMessage }: IntlShape) =>
  ({
    backgroundColor: '#FEE4DC',
    foreground: 'error',
    header: formatMessage({ id: 'PSM2CR', defaultMessage: 'We have issues verifing your documents' }),
    text: formatMessage({ id: 'Td+TrF', defaultMessage: 'Please resubmit your documents to continue' }),
  }) as const;
