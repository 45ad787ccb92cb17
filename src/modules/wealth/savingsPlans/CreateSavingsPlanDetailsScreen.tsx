import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { SavingsPlansInterval } from '@corvane/constants/api';
import type { WealthRoute } from '../routes';
import { SavingsPlanDetailsPage } from './SavingsPlanDetailsPage';

export function CreateSavingsPlanDetailsScreen() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { currency } = useRoute<WealthRoute<'CreateSavingsPlanDetailsScreen'>>().params;
  const [openedAt] = useState(() => new Date());
  return (
    <SavingsPlanDetailsPage
      header={formatMessage({ id: '07mXnR', defaultMessage: 'Create Savings Plan' })}
      initialValues={{
        currency,
        amount: '',
        interval: SavingsPlansInterval.DAILY,
        startDate: openedAt,
        isEnable: true,
      }}
      submitLabel={formatMessage({ id: 'R+J5ox', defaultMessage: 'Review' })}
      onSubmit={(savingsPlan) => navigate('CreateSavingsPlanConfirmScreen', { savingsPlan })}
    />
  );
}
