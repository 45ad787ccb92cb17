import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppState, type AppStateStatus, Keyboard } from 'react-native';

export const AdditionalAppStateList = { GOT_FOCUS: 'GOT_FOCUS', LOST_FOCUS: 'LOST_FOCUS' } as const;
type AdditionalAppState = keyof typeof AdditionalAppStateList;

export const AppLockStatus = { IN_GRACE_PERIOD: 'IN_GRACE_PERIOD', LOCKED: 'LOCKED', TIMEOUT: 'TIMEOUT' } as const;
export type AppLockStatus = keyof typeof AppLockStatus;

const GRACE_SECONDS = 60;
const TIMEOUT_SECONDS = 300;

type Moment = { byClock: number; byRunningTime: number };
const now = (): Moment => ({ byClock: Date.now(), byRunningTime: performance.now() });

/** The longer of two absences counts: the clock can be set back, and the running time stands still while a phone sleeps. */
const judgeAbsence = (leftAt: Moment) => {
  const { byClock, byRunningTime } = now();
  const secondsAway = Math.floor(Math.max(byClock - leftAt.byClock, byRunningTime - leftAt.byRunningTime) / 1000);
  // Set back beyond the departure: nobody knows how long a sleeping phone was alone.
  const isShort = secondsAway <= GRACE_SECONDS && byClock >= leftAt.byClock;
  const shortStatus = isShort ? AppLockStatus.IN_GRACE_PERIOD : AppLockStatus.LOCKED;
  return { secondsAway, appLockStatus: secondsAway < TIMEOUT_SECONDS ? shortStatus : AppLockStatus.TIMEOUT };
};

type AppStateReading = {
  appState: AppStateStatus;
  prevAppState?: AppStateStatus;
  /** Nothing before the app was first left. */
  additionalState?: AdditionalAppState;
  appLockStatus?: AppLockStatus;
  secondsAway?: number;
};

/** Tells when the customer leaves the app and comes back, and how long that took. */
export function useAppState() {
  const [reading, setReading] = useState<AppStateReading>({ appState: AppState.currentState });
  const absence = useRef<{ leftAt: Moment; isOver: boolean }>(undefined);
  // A return that is over before anybody could see it is none: the absence goes on.
  useLayoutEffect(() => {
    if (reading.additionalState === AdditionalAppStateList.GOT_FOCUS && absence.current?.isOver)
      absence.current = undefined;
  }, [reading]);

  useEffect(() => {
    const change = (appState: AppStateStatus, news?: Partial<AppStateReading>) =>
      setReading((before) =>
        news || before.appState !== appState ? { ...before, ...news, appState, prevAppState: before.appState } : before,
      );

    const follow = (appState: AppStateStatus) => {
      if (appState === 'active') {
        if (!absence.current) return change(appState);
        absence.current.isOver = true;
        const judgement = judgeAbsence(absence.current.leftAt);
        return change(appState, { additionalState: AdditionalAppStateList.GOT_FOCUS, ...judgement });
      }
      // Inactive, then background, is one absence.
      if (!absence.current) Keyboard.dismiss();
      absence.current = { leftAt: absence.current?.leftAt ?? now(), isOver: false };
      change(appState, { additionalState: AdditionalAppStateList.LOST_FOCUS });
    };
    // Android goes on while the app is away: whoever starts to look then sees an absence too.
    if (AppState.currentState === 'background') follow('background');
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  }, []);

  return reading;
}
