import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { keepLastEmail } from '@/services/session/lastEmail';
import { isRefusal } from '@/services/submit/meaningOf';
import { PACE } from '@/services/submit/requests';
import { emailChanges } from '../components/emailChanges';
import { useOpenAccount } from '../components/useOpenAccount';

type Account = { email: string; password: string; onEmailChanged: (email: string) => void };

/** Tells the address that opens the account by now, as long as a change can still be made that nobody has answered for. */
export function useNewEmail({ email, password, onEmailChanged }: Account) {
  const openAccount = useOpenAccount();
  const isInFront = useIsFocused();

  /** An answer that never came says nothing. */
  const look = useEffectEvent(async (isOver: () => boolean) => {
    const change = emailChanges.get(email);
    if (!change?.openUntil) return;
    const isLast = Date.now() >= change.openUntil;
    const account = await openAccount({ email: change.email, password }).catch((error) =>
      isRefusal(error) ? undefined : 'unknown',
    );
    if (account === 'unknown' || isOver()) return;
    const isChanged = account?.user.id === change.accountId;
    if (isChanged || isLast) emailChanges.delete(email);
    if (!isChanged) return;
    keepLastEmail(change.email, 'useNewEmail');
    onEmailChanged(change.email);
  });
  useEffect(() => {
    if (!isInFront || !email || !password) return undefined;
    let isOver = false;
    const lookOnce = () => void look(() => isOver);
    lookOnce();
    const timer = setInterval(lookOnce, PACE * 1000);
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [email, isInFront, password]);
}
