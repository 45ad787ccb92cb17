import { FormattedMessage, useIntl } from 'react-intl';
import { PhoneNumberInput } from '@kit/PhoneNumberInput';
import { Typography } from '@kit/Typography';
import { CardsOnboardingPage } from '@/components/CardsOnboardingPage';
import { getCountryDialingCodeOptions } from '@/services/countries/countryOptions';
import { useFormButton } from '../../components/useFormButton';
import { useStep } from '../useStep';
import { useVerifyContactInformationScreen } from './useVerifyContactInformationScreen';

export function VerifyContactInformationScreen() {
  const intl = useIntl();
  const form = useVerifyContactInformationScreen();
  const code = form.choice('phoneNumberCountryCode');
  const number = form.choice('phoneNumber');
  return (
    <CardsOnboardingPage
      {...useStep()}
      keyboardAvoidingButton={useFormButton(form)}
      pageTitle={
        <Typography.Header3>
          <FormattedMessage id="QofabW" defaultMessage="Verify your phone number" />
        </Typography.Header3>
      }
      subtitle={
        <Typography.SmallBody>
          <FormattedMessage
            id="hq5DAF"
            defaultMessage="Enter your phone number. We will send you an SMS code to verify it’s you"
          />
        </Typography.SmallBody>
      }
    >
      <PhoneNumberInput
        label={intl.formatMessage({ id: 'jdJhOL', defaultMessage: 'Phone number' })}
        options={getCountryDialingCodeOptions(intl)}
        phoneCode={code.value}
        phoneNumber={number.value}
        handlePhoneCodeChange={code.onChange}
        handlePhoneNumberChange={number.onChange}
        errorCode={code.error}
        error={code.error ?? number.error}
      />
    </CardsOnboardingPage>
  );
}
