import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { passwordValidatorConfigs } from '@corvane/utils/passwordRules';
import { OnboardingPage } from '@/components/OnboardingPage';
import { PasswordInput } from '@/components/PasswordInput';
import { PasswordRequirements } from '@/components/PasswordRequirements';
import { useStep } from '../components/useStep';
import { usePasswordProps } from './usePasswordProps';
import { usePasswordSuccessMessage } from './usePasswordSuccessMessage';

export function Password() {
  const { formatMessage } = useIntl();
  const { values, messages, passwordError, isSubmitting, submit, ...rules } = usePasswordProps();
  const { password = '', confirmPassword } = values;
  const isLongEnough = password.length >= passwordValidatorConfigs.minLength;
  const praise = usePasswordSuccessMessage(isLongEnough, passwordError, password);
  return (
    <OnboardingPage
      {...useStep()}
      pageTitle={formatMessage({ id: 's4whBy', defaultMessage: "Let's set your account password." })}
      keyboardAvoidingButton={{
        children: formatMessage({ id: '9+Ddtu', defaultMessage: 'Next' }),
        disabled: !rules.isValidPassword || !rules.passwordsMatch,
        loading: isSubmitting,
        onPress: () => submit(),
      }}
    >
      <View style={{ gap: 32 }}>
        <PasswordInput
          withMaterialDesign
          label={formatMessage({ id: '5sg7KC', defaultMessage: 'Password' })}
          value={password}
          errorText={messages.password}
          successText={praise}
          passedValidation={rules.isValidPassword}
          onChange={rules.handleChangePassword}
          shouldFocus
        />
        <PasswordInput
          withMaterialDesign
          label={formatMessage({ id: 'vfG+nh', defaultMessage: 'Confirm Password' })}
          value={confirmPassword}
          errorText={messages.confirmPassword}
          successText={
            rules.passwordsMatch ? formatMessage({ id: 'tQoiSd', defaultMessage: 'Passwords match!' }) : undefined
          }
          passedValidation={rules.passwordsMatch}
          onChange={rules.handleChangeConfirmPassword}
        />
        <PasswordRequirements {...rules} />
      </View>
    </OnboardingPage>
  );
}
