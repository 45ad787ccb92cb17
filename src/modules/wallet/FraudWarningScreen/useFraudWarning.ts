import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { IsFraudWarningDismissedDocument, useDismissFraudWarningMutation } from '@/graphql/generated/user';
import { useErrorHandling } from '@/services/errorHandling/useErrorHandling';
import type { WalletRoute } from '../routes';

export function useFraudWarning() {
  const { formatMessage } = useIntl();
  const { navigate, goBack, isFocused } = useNavigation();
  const { params } = useRoute<WalletRoute<'FraudWarning'>>();
  const handleErrors = useErrorHandling();
  const [dismissalCheckboxChecked, setDismissalCheckboxChecked] = useState(false);
  const [dismissFraudWarning, { loading }] = useDismissFraudWarningMutation({
    // The next payment reads this from the cache.
    update: (cache) =>
      void cache.updateQuery(
        { query: IsFraudWarningDismissedDocument },
        (data) => data?.user && { ...data, user: { ...data.user, isFraudWarningChecked: true } },
      ),
  });

  const handleConfirmButtonPress = async () => {
    if (loading) return;
    if (dismissalCheckboxChecked) await handleErrors(() => dismissFraudWarning());
    if (isFocused()) navigate('RecipientAddress', params);
  };

  return {
    dismissalCheckboxChecked,
    toggleCheckbox: () => setDismissalCheckboxChecked(!dismissalCheckboxChecked),
    cancelButtonProps: {
      children: formatMessage({ id: '/WIetK', defaultMessage: 'Cancel Transfer' }),
      onPress: goBack,
    },
    confirmButtonProps: {
      children: formatMessage({ id: '1JDwEY', defaultMessage: 'Continue Transfer' }),
      onPress: handleConfirmButtonPress,
    },
    goBack,
  };
}
