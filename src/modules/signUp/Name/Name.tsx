import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type IntlShape, useIntl } from 'react-intl';
import { Platform, type TextInput as NativeTextInput, View } from 'react-native';
import { object, string } from 'yup';
import { EventNames } from '@corvane/constants/events';
import { REGEX_NAME_CHARS } from '@corvane/constants/personalData';
import { useScrollTo } from '@corvane/utils/useScrollTo';
import { TextInput } from '@kit/TextInput';
import { OnboardingPage } from '@/components/OnboardingPage';
import { useErrorHandling } from '@/services/errorHandling/useErrorHandling';
import { screen } from '@/services/telemetry/analytics';
import { sendSignedOutEvent } from '../components/signedOutEvent';
import { useOnboardingState } from '../components/useOnboardingState';
import { useStep } from '../components/useStep';
import { useStepForm } from '../components/useStepForm';
import type { SignUpRoute } from '../routes';

const name = (required: string, lettersOnly: string) =>
  string()
    .defined()
    .test('required', required, (text) => Boolean(text.trim()))
    .test('letters', lettersOnly, (text) => REGEX_NAME_CHARS.test(text.trim()));

const nameSchema = ({ formatMessage }: IntlShape) =>
  object({
    firstName: name(
      formatMessage({ id: 'FZI5xl', defaultMessage: 'First name is required' }),
      formatMessage({ id: 'qxkdV3', defaultMessage: 'First name should only contain letters.' }),
    ),
    lastName: name(
      formatMessage({ id: 'yos4hi', defaultMessage: 'Last name is required' }),
      formatMessage({ id: '+xOiZ3', defaultMessage: 'Last name should only contain letters.' }),
    ),
  });

function useNameScreen() {
  const { navigate } = useNavigation();
  const handleErrors = useErrorHandling();
  const { onboardingState, updateOnboardingState } = useOnboardingState();
  useEffect(() => {
    screen(EventNames.ONBOARDING_FIRST_NAME);
    screen(EventNames.ONBOARDING_LAST_NAME);
    sendSignedOutEvent(Platform.OS === 'ios' ? 'HAS_REACHED_NAME_SCREEN_IOS' : 'HAS_REACHED_NAME_SCREEN_ANDROID');
  }, []);
  return useStepForm({
    initialValues: { firstName: onboardingState.firstName, lastName: onboardingState.lastName },
    schema: nameSchema(useIntl()),
    onSubmit: (names) =>
      handleErrors(async () => {
        await updateOnboardingState(names);
        navigate('OnboardingEmail');
      }),
  });
}

export function Name() {
  const { formatMessage } = useIntl();
  const { isIosEmailFirst } = useRoute<SignUpRoute<'OnboardingName'>>().params ?? {};
  const { text, button } = useNameScreen();
  const { scrollViewRef, scrollToWithTimeout, scrollToComponent } = useScrollTo();
  const lastName = useRef<NativeTextInput>(null);
  const lastNameField = text('lastName');
  return (
    <OnboardingPage
      {...useStep()}
      pageTitle={
        isIosEmailFirst
          ? formatMessage({ id: 'DI2X4m', defaultMessage: 'What is your name?' })
          : formatMessage({ id: 'aItTax', defaultMessage: "Let's get started." })
      }
      keyboardAvoidingButton={button}
      scrollViewProps={{ ref: scrollViewRef }}
    >
      <View style={{ gap: 36 }}>
        <TextInput
          withMaterialDesign
          label={formatMessage({ id: 'Q6wcZ5', defaultMessage: 'First Name' })}
          {...text('firstName')}
          shouldFocus
          autoCorrect={false}
          textContentType="givenName"
          autoComplete="given-name"
          submitBehavior="submit"
          returnKeyType="next"
          onSubmitEditing={() => lastName.current?.focus()}
          onFocus={() => scrollToWithTimeout(0, 300)}
          testID="first-name-input"
        />
        <TextInput
          withMaterialDesign
          label={formatMessage({ id: 'aheQdn', defaultMessage: 'Last Name' })}
          {...lastNameField}
          innerRef={(input) => {
            lastName.current = input;
            lastNameField.innerRef(input);
          }}
          autoCorrect={false}
          textContentType="familyName"
          autoComplete="family-name"
          submitBehavior="submit"
          onFocus={() => scrollToComponent(lastName)}
          testID="last-name-input"
        />
      </View>
    </OnboardingPage>
  );
}
