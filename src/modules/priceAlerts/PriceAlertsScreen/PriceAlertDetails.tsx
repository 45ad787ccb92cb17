import { useIntl } from 'react-intl';
import { TriggerType } from '@corvane/constants/api';
import { Delete } from '@kit/Icons/Delete';
import { ListItem } from '@kit/ListItem';
import { Touchable } from '@kit/Touchable';
import { currencyNames } from '@corvane/utils/assetMessages';
import { useDeletePriceAlertModal } from '../modals/useDeletePriceAlertModal';
import { alertIcons } from './alertIcons';
import type { PriceAlert } from './usePriceAlertsScreen';

const twoDecimals = { minimumFractionDigits: 2, maximumFractionDigits: 2 };
const longDate = { day: '2-digit', month: 'long', year: 'numeric' } as const;

export function PriceAlertDetails({ alert, divider }: { alert: PriceAlert; divider: boolean }) {
  const { formatMessage, formatNumber, locale } = useIntl();
  const { openDeletePriceAlertModal } = useDeletePriceAlertModal();
  const { id, currency, triggerType, value, createdAt } = alert;
  const Icon = currency === 'BTC' || currency === 'ETH' ? alertIcons[currency] : undefined;
  const title = [
    formatMessage(currencyNames[currency]),
    triggerType === TriggerType.ABOVE ? '≥' : '≤',
    formatNumber(value, twoDecimals),
    formatMessage({ id: 'Xlc4Ft', defaultMessage: 'EUR' }),
  ].join(' ');
  const date = createdAt
    ? new Date(createdAt).toLocaleDateString(locale === 'en' ? 'en-GB' : locale, longDate) // day first
    : '';
  return (
    <ListItem
      icon={Icon && <Icon />}
      title={title}
      description={`${formatMessage({ id: '97s2+w', defaultMessage: 'Created on' })} ${date}`}
      titleRight={
        <Touchable
          spacing={14}
          margin={-14}
          accessibilityLabel={`${formatMessage({ id: 'GF3uBL', defaultMessage: 'Delete Price Alert' })}: ${title}`}
          onPress={() => openDeletePriceAlertModal(id)}
        >
          <Delete size="S" />
        </Touchable>
      }
      divider={divider}
    />
  );
}
