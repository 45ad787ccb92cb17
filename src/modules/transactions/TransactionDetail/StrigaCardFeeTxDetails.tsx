import { useIntl } from 'react-intl';
import { Currencies, Unit } from '@corvane/constants/currencies';
import { readAmount } from '@corvane/utils/readAmount';
import { useNumberFormatting } from '@corvane/utils/useNumberFormatting';
import type { FetchedTransaction } from '../routes';
import { DetailRows } from './DetailRows';

/** What a card cost when it was ordered. */
export function StrigaCardFeeTxDetails({ transaction }: { transaction: FetchedTransaction }) {
  const { formatMessage } = useIntl();
  const { formatMoneyAmount } = useNumberFormatting();
  const { feeDetails, memo, description } = transaction;
  const inEuro = (cents?: number | null) =>
    formatMoneyAmount(readAmount({ value: String(cents ?? ''), currency: Currencies.EUR, unit: Unit.CENTS }));
  return (
    <DetailRows
      rows={[
        {
          label: formatMessage({ id: 'xmFkFo', defaultMessage: 'Card Creation Fee' }),
          value: inEuro(feeDetails?.cardCreationFee?.amount),
        },
        {
          label: formatMessage({ id: 'jsm3/0', defaultMessage: 'Card Delivery Fee' }),
          value: inEuro(feeDetails?.cardDeliveryFee?.amount),
        },
        { label: formatMessage({ id: 'D5NqQO', defaultMessage: 'Memo' }), value: memo },
        {
          label: formatMessage({ id: 'oK0S4l', defaultMessage: 'Transaction ID' }),
          value: description,
          copiedMessage: formatMessage({ id: 'p556q3', defaultMessage: 'Copied' }),
        },
      ]}
    />
  );
}
