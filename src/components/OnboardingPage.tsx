import { memo } from 'react';
import { ProgressBar } from '@kit/ProgressBar';
import { OnboardingAppBar } from './OnboardingAppBar';
import { OnboardingFrame, type OnboardingFrameProps } from './OnboardingFrame';

type OnboardingPageProps = Omit<OnboardingFrameProps, 'keyboardAvoidingCustom'> & {
  /** From 0 to 1. */
  progress?: number;
  goBack?: () => void;
};

/** A step of sign-up. */
export const OnboardingPage = memo(function OnboardingPage({ progress = 0, goBack, ...frame }: OnboardingPageProps) {
  return (
    <OnboardingFrame
      {...frame}
      roomAboveButton={24}
      appBar={
        <OnboardingAppBar onPressBack={goBack}>
          <ProgressBar progress={progress} testID="onboarding-app-bar-progress-bar" />
        </OnboardingAppBar>
      }
    />
  );
});
