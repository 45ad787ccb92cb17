import { useEffect, useEffectEvent, useRef } from 'react';
import type { Currency } from '@corvane/constants/api';
import { madeRequests, type RequestKind, type RequestState, useRequests } from './requests';

/** "underway": another screen has sent it. */
export type SubmitState = 'ready' | 'underway' | RequestState | 'made';

/** What `SubmitNotice` tells of a request. */
export type Submission = { state: SubmitState; paidFrom?: Currency; tryAgain: () => unknown };

const nothing = async () => {};

/** A customer has one vault of a sort: "Try again" can't be taken for another one. */
const isTheOnlyOne = (kind: RequestKind) => kind.startsWith('createVault ');

/**
 * What still runs of a kind, for every screen that leads to another request of it: a `SubmitNotice` tells of it, and
 * its button waits (`isOpen`). Only the screen that has sent it offers it again: elsewhere "Try again" would seem to send
 * what is on show there, another amount say.
 */
export function useOpenRequest(kind: RequestKind, screen?: object) {
  const sent = useRequests((requests) => requests[kind]);
  const isOwn = screen !== undefined && sent?.screen === screen;
  if (!sent || (sent.isSettled && !isOwn))
    return { state: 'ready' as SubmitState, isOpen: false, isOwn: false, tryAgain: nothing };
  const { subject, paidFrom } = sent;
  const isRepeatable = isOwn || isTheOnlyOne(kind);
  let state: SubmitState = sent.state;
  if (!isOwn && state === 'sending') state = 'underway';
  if (!isRepeatable && state === 'unknown') state = 'checking'; // so it is, until it is settled
  return { state, isOpen: true, isOwn, subject, paidFrom, tryAgain: isRepeatable ? sent.tryAgain : nothing };
}

/**
 * For a screen that leads to a request: runs when one of the kind was made. What still stands there, an amount say, would
 * look as if it hadn't been sent, to a customer who has gone back meanwhile. `typed` is what it stands for: what was typed
 * since the request left is the next one's, and stays.
 */
export function useWhenMade(kind: RequestKind, startOver: () => void, typed?: unknown) {
  const sent = useRef<unknown>(undefined);
  const keep = useEffectEvent(() => void (sent.current = typed));
  const run = useEffectEvent(() => void (typed === sent.current && startOver()));
  useEffect(() => {
    const stopKeeping = useRequests.subscribe(
      (now, before) => void (now[kind] && now[kind].screen !== before[kind]?.screen && keep()),
    );
    const stopRunning = madeRequests.subscribe((now, before) => void (now[kind] !== before[kind] && run()));
    return () => {
      stopKeeping();
      stopRunning();
    };
  }, [kind]);
}
