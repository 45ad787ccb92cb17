import { FormattedMessage, useIntl } from 'react-intl';
import { PhoneNumberInput } from '@kit/PhoneNumberInput';
import { Typography } from '@kit/Typography';
import { CardsOnboardingPage } from '@/components/CardsOnboardingPage';
import { useFormButton } from '../../components/useFormButton';
import { useStep } from '../useStep';
import { DialingCodeInput } from './DialingCodeInput';
import { useVerifyContactInformationScreen } from './useVerifyContactInformationScreen';

export function VerifyContactInformationScreen() {
  const { formatMessage } = useIntl();
  const { code, number, ...form } = useVerifyContactInformationScreen();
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
        label={formatMessage({ id: 'jdJhOL', defaultMessage: 'Phone number' })}
        codeField={<DialingCodeInput {...code} />}
        phoneNumber={number.value}
        handlePhoneNumberChange={number.onChange}
        error={code.error ?? number.error}
      />
    </CardsOnboardingPage>
  );
}
