import { useOnboardingStateQuery, useUpdateOnboardingStateMutation } from '@/graphql/generated/onboarding';
import { initialOnboarding } from '@/services/clientState/onboarding';
import { type OnboardingRecord, readSavedOnboardingState, saveOnboardingStateToStorage } from './onboardingPersistence';

/** What the customer has entered so far. With `persist`, the keychain holds a copy of it. */
export function useOnboardingState(persist = false) {
  const { data } = useOnboardingStateQuery();
  const [update] = useUpdateOnboardingStateMutation();
  const onboardingState: OnboardingRecord = data?.Onboarding ?? initialOnboarding.Onboarding;
  return {
    onboardingState,
    updateOnboardingState: async (onboardingStateInput: Partial<Omit<OnboardingRecord, '__typename' | 'id'>>) => {
      await update({ variables: { onboardingStateInput } });
      if (persist) saveOnboardingStateToStorage(onboardingState, onboardingStateInput);
    },
    /** Takes up what an earlier run of the app has kept. */
    restoreOnboardingState: async () => {
      const onboardingStateInput = await readSavedOnboardingState(onboardingState);
      if (onboardingStateInput) await update({ variables: { onboardingStateInput } });
    },
  };
}
