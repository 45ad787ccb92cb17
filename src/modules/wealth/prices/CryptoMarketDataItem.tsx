import { useIntl } from 'react-intl';
import type { HistoricalPricesDataPreset } from '@corvane/constants/api';
import type { CryptoCurrency } from '@corvane/constants/assets';
import { useNumberFormatting } from '@corvane/utils/useNumberFormatting';
import { Content } from '@kit/Content';
import { Divider } from '@kit/Divider';
import { ChevronRight } from '@kit/Icons/ChevronRight';
import { ListItem } from '@kit/ListItem';
import { Typography } from '@kit/Typography';
import { currencyNames } from '@corvane/utils/assetMessages';
import { useCryptoPriceTickerExtendedData } from './useCryptoPriceTickerExtendedData';

type CryptoMarketDataItemProps = {
  currency: CryptoCurrency;
  differencePeriod?: HistoricalPricesDataPreset;
  divider?: boolean;
};

export function CryptoMarketDataItem({ currency, differencePeriod, divider = false }: CryptoMarketDataItemProps) {
  const { formatMessage } = useIntl();
  const { price, percentDifference } = useCryptoPriceTickerExtendedData(currency, { differencePeriod });
  const { formatMoneyAmount, formatPercentDifference } = useNumberFormatting();
  return (
    <>
      <ListItem
        title={formatMessage(currencyNames[currency])}
        description={formatMoneyAmount(price)}
        titleRight={
          <Typography.SmallBody foreground="info">{formatPercentDifference(percentDifference)}</Typography.SmallBody>
        }
        titleRightIcon={<ChevronRight size="S" color="info" />}
        onPress={() => {}}
      />
      <Content windowHorizontalInset topSpacing={8}>
        {divider && <Divider />}
      </Content>
    </>
  );
}
