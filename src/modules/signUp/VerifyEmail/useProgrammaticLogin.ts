import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { RequestCodes } from '@corvane/constants/requestCodes';
import {
  GetAuthenticatedUserDocument,
  IsEmailVerifiedDocument,
  UserVerificationByIdDocument,
} from '@/graphql/generated/user';
import { sendErrorToSentry, Squads } from '@/services/errorHandling/sendErrorToSentry';
import { useAccounts } from '@/services/session/AccountsProvider';
import { getEdoc } from '@/services/session/checkSignature';
import { useSignIn } from '../components/useSignIn';

/** Between two questions, in milliseconds; it grows while something fails. */
const PAUSE = 2000;
const LONGEST_PAUSE = 10_000;

const report = (error: unknown, functionName: string) =>
  sendErrorToSentry({ squad: Squads.OG, error, componentName: 'useProgrammaticLogin', functionName });

type Credentials = { email: string; password: string; isWaiting: boolean };

/** Signs in by itself once the address is verified. It asks for that only while its screen is in front. */
export function useProgrammaticLogin({ email, password, isWaiting }: Credentials) {
  const client = useApolloClient();
  const { login } = useAccounts();
  const signIn = useSignIn();
  const isInFront = useIsFocused();
  const [isLoggingIn, setIsLoggingIn] = useState(false);

  /** Tells whether it worked; then the signed-in app takes the screen's place. */
  const actualLogIn = async () => {
    setIsLoggingIn(true);
    try {
      await signIn({ email, password, edoc: getEdoc() });
      return true;
    } catch (error) {
      report(error, 'actualLogIn');
      setIsLoggingIn(false);
      return false;
    }
  };

  /** The service lets a customer wait for a mail with a session that opens nothing. */
  const openTemporarySession = useEffectEvent(async () => {
    const code = RequestCodes.AUTHENTICATE_TEMPORAL_UNVERIFIED_USER;
    await login('password', { user: { email }, password, code, edoc: getEdoc() });
    const { data } = await client.query({ query: GetAuthenticatedUserDocument, fetchPolicy: 'network-only' });
    const variables = { userId: data?.user.id ?? '' };
    const answer = await client.query({ query: UserVerificationByIdDocument, variables });
    return { isIdentityVerified: answer.data?.userVerificationById?.isVerified ?? false };
  });
  const isEmailVerified = useEffectEvent(async () => {
    const variables = { email };
    const { data } = await client.query({ query: IsEmailVerifiedDocument, variables, fetchPolicy: 'network-only' });
    return data?.isEmailVerified ?? false;
  });
  const enter = useEffectEvent(actualLogIn);

  useEffect(() => {
    if (!isInFront || !isWaiting || !email || !password) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const waitForVerification = async () => {
      let session: { isIdentityVerified: boolean } | undefined;
      let pause = PAUSE;
      while (!isOver) {
        let isFine = true;
        try {
          session ??= await openTemporarySession();
          if ((await isEmailVerified()) && !isOver && !session.isIdentityVerified) {
            isFine = await enter();
            if (isFine) return;
          }
        } catch (error) {
          if (pause === PAUSE) report(error, 'temporalLoginOnMount');
          isFine = false;
        }
        pause = isFine ? PAUSE : Math.min(pause * 2, LONGEST_PAUSE);
        await new Promise((resolve) => (timer = setTimeout(resolve, pause)));
      }
    };
    waitForVerification();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [email, isInFront, isWaiting, password]);

  return { actualLogIn, isLoggingIn };
}
