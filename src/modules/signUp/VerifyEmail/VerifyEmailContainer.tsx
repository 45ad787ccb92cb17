import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { EventNames } from '@corvane/constants/events';
import { sendErrorToSentry, Squads } from '@/services/errorHandling/sendErrorToSentry';
import { useNotifications } from '@/services/notifications/useNotifications';
import { accountsPassword } from '@/services/session/accountsPassword';
import { keepLastEmail } from '@/services/session/lastEmail';
import { screen, track, useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { useOnboardingState } from '../components/useOnboardingState';
import type { SignUpRoute } from '../routes';
import { isTurnedAway, useProgrammaticLogin } from './useProgrammaticLogin';
import { useResendEmail } from './useResendEmail';
import { VerifyEmail } from './VerifyEmail';

/** The wait after a sign-up, and where the link of the mail leads. */
export function VerifyEmailContainer() {
  const { dispatch, navigate, setParams } = useNavigation();
  const { token } = useRoute<SignUpRoute<'OnboardingVerifyEmail'>>().params ?? {};
  const notifications = useNotifications();
  const { onboardingState, updateOnboardingState } = useOnboardingState();
  const { email, password } = onboardingState;
  /** On a phone that didn't just sign up, nobody knows the password. */
  const canSignIn = Boolean(email && password);
  const { actualLogIn, isEmailVerified, isLoggingIn } = useProgrammaticLogin({
    email,
    password,
    isWaiting: !token,
    onEmailChanged: (newEmail) => updateOnboardingState({ email: newEmail }),
  });
  const resendEmail = useResendEmail(email);
  useScreenOnComponentMount(EventNames.ONBOARDING_VERIFY_EMAIL);
  useEffect(() => {
    if (email) keepLastEmail(email, 'VerifyEmailContainer', 'saveOnboardingEmail');
  }, [email]);

  const handleToken = useEffectEvent(async (given: string) => {
    try {
      await accountsPassword.verifyEmail(given);
    } catch (error) {
      // The link can have done its work all the same, when its first answer was lost or it was opened elsewhere.
      const isVerified = canSignIn && (await isEmailVerified().catch(() => false));
      if (canSignIn) setParams({ token: undefined });
      else navigate('AuthChoice');
      return isVerified ? undefined : void notifications.error((error as Error).message);
    }
    screen(EventNames.ONBOARDING_VERIFY_EMAIL_VERIFIED);
    if (!canSignIn) return dispatch(StackActions.replace('OnboardingLogin'));
    try {
      await actualLogIn();
    } catch (error) {
      sendErrorToSentry({
        squad: Squads.OG,
        error,
        componentName: 'VerifyEmailContainer',
        functionName: 'handleToken',
      });
      // The link can be that of another account than the one that was typed last.
      if (isTurnedAway(error)) dispatch(StackActions.replace('OnboardingLogin'));
      else setParams({ token: undefined }); // the wait goes on, and tries again
    }
    track(EventNames.ONBOARDING_LOGIN_PROGRAMMATIC);
  });
  useEffect(() => {
    if (token) handleToken(token);
  }, [token]);

  return (
    <VerifyEmail
      onboardingEmail={email}
      isLoggingIn={isLoggingIn || Boolean(token)}
      onPressEditEmail={() => navigate('OnboardingUpdateEmail', { email, password })}
      onPressResendEmail={async () => {
        if (email) await resendEmail();
        track(EventNames.ONBOARDING_VERIFY_EMAIL_RESEND);
      }}
    />
  );
}
