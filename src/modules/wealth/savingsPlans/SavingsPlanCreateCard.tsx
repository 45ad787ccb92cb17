import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { SavingsPlanCurrency } from '@corvane/constants/api';
import { Card } from '@kit/Card';
import { Content } from '@kit/Content';
import { SavingsPlanCreateCardIllustration } from './illustrations';

/** For customers without any plan. */
export function SavingsPlanCreateCard() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <Content windowHorizontalInset topMargin={24}>
      <Card
        size="L"
        background="#FFFFFF"
        title={formatMessage({ id: 'B9aZSn', defaultMessage: 'Create your first saving plan' })}
        description={formatMessage({
          id: 'Hf6M90',
          defaultMessage: 'Regularly invest in cryptocurrencies directly from your Corvane wallet.',
        })}
        illustration={<SavingsPlanCreateCardIllustration />}
        primaryCtaText={formatMessage({ id: '/7BaIL', defaultMessage: 'Create Plan' })}
        onPrimaryCtaPress={() => navigate('CreateSavingsPlanScreen', { currency: SavingsPlanCurrency.BTC })}
      />
    </Content>
  );
}
