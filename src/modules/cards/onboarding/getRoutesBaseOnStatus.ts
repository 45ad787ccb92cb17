import type { StrigaUser } from '@/services/bankingPartner/StrigaOnboardingContext';
import type { CardsStackParams } from '../routes';

type Name = keyof CardsStackParams;

const firstStep: Name = 'StepsToVerifyScreen';
const startedSteps: Name[] = [firstStep, 'PersonalDetailsScreen', 'AddressScreen', 'RemainingStepsScreen'];

const nextStep = ({ mobileVerified, emailVerified }: Pick<StrigaUser, 'mobileVerified' | 'emailVerified'>): Name => {
  if (!mobileVerified) return 'VerifyContactInformationScreen';
  return emailVerified ? 'VerifyAccountScreen' : 'VerifyEmailScreen';
};

/** The way through the onboarding up to where the customer stopped, the open step last. */
export const getRoutesBaseOnStatus = (user?: StrigaUser | null) =>
  (user ? [...startedSteps, nextStep(user)] : [firstStep]).map((name) => ({ name }));
