import { useIntl } from 'react-intl';
import type { FetchedTransaction } from '../routes';
import { DetailRows } from './DetailRows';

export function StrigaCardTxDetails({ transaction }: { transaction: FetchedTransaction }) {
  const { formatMessage } = useIntl();
  const { merchantId, merchantName, merchantCity, description } = transaction;
  return (
    <DetailRows
      rows={[
        { label: formatMessage({ id: 'WNuqFO', defaultMessage: 'Merchant Id' }), value: merchantId },
        { label: formatMessage({ id: 'r6psUr', defaultMessage: 'Merchant Name' }), value: merchantName },
        { label: formatMessage({ id: 'Qegqs+', defaultMessage: 'Merchant City' }), value: merchantCity },
        {
          label: formatMessage({ id: 'Q8Qw5B', defaultMessage: 'Description' }),
          value: description,
          copiedMessage: formatMessage({ id: '0oL1zz', defaultMessage: 'Copied!' }),
        },
      ]}
    />
  );
}
