import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { EventNames } from '@corvane/constants/events';
import { Salutation } from '@corvane/constants/personalData';
import { Button } from '@kit/Button';
import { useUserOnboardingQuery } from '@/graphql/generated/user';
import { OnboardingPage } from '@/components/OnboardingPage';
import { useErrorHandling } from '@/services/errorHandling/useErrorHandling';
import { noWidows } from '../components/noWidows';
import { usePersonalDetails } from '../components/usePersonalDetails';
import { useStep } from '../components/useStep';
import { googleSignupAbTestLogic } from './googleSignupAbTestLogic';

export function SalutationContainer() {
  const { navigate } = useNavigation();
  const { formatMessage } = useIntl();
  const handleErrors = useErrorHandling();
  const { onboardingState, updateOnboardingState } = usePersonalDetails(EventNames.ONBOARDING_SALUTATION);
  const { data } = useUserOnboardingQuery();
  useEffect(() => {
    googleSignupAbTestLogic();
  }, []);

  const firstName = data?.user.meta?.firstName ?? onboardingState.firstName;
  const choose = (salutation: Salutation) =>
    handleErrors(async () => {
      await updateOnboardingState({ salutation });
      navigate('OnboardingBirthDate');
    });
  return (
    <OnboardingPage
      {...useStep()}
      pageTitle={noWidows(
        formatMessage({ id: '6mMX05', defaultMessage: 'How do we address you, {firstName}?' }, { firstName }),
      )}
      footerContent={
        <View style={{ gap: 8 }}>
          <Button variant="hollow" onPress={() => choose(Salutation.MS)}>
            {formatMessage({ id: 'z4yWFQ', defaultMessage: 'MS' })}
          </Button>
          <Button variant="hollow" onPress={() => choose(Salutation.MR)}>
            {formatMessage({ id: 'oZ00Ya', defaultMessage: 'MR' })}
          </Button>
        </View>
      }
    />
  );
}
