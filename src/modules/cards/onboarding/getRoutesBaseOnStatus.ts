import type { StrigaUser } from '@/services/bankingPartner/StrigaOnboardingContext';
import type { CardsStackParams } from '../routes';

type Name = keyof CardsStackParams;

const firstStep: Name = 'StepsToVerifyScreen';
const startedSteps: Name[] = [firstStep, 'PersonalDetailsScreen', 'AddressScreen', 'RemainingStepsScreen'];

type Verified = Pick<StrigaUser, 'mobileVerified' | 'emailVerified'>;

/** What is open once the banking partner has the customer's data, and has sent a code to a number that isn't verified. */
export const nextStep = (user?: Verified | null) => {
  if (!user?.mobileVerified) return 'VerifyMobileScreen';
  return user.emailVerified ? 'VerifyAccountScreen' : 'VerifyEmailScreen';
};

/** The way through the onboarding up to where the customer stopped, the open step last. */
export const getRoutesBaseOnStatus = (user?: StrigaUser | null) => {
  if (!user) return [{ name: firstStep }];
  // The number may have been the reason to stop: it can be corrected before another code is sent.
  const openStep: Name = user.mobileVerified ? nextStep(user) : 'VerifyContactInformationScreen';
  return [...startedSteps, openStep].map((name) => ({ name }));
};
