import type { CardsStackParams } from './routes';

type CardsRouteName = keyof CardsStackParams;

const onboarding: CardsRouteName[] = [
  'CardsOnboardingIntroScreen',
  'StepsToVerifyScreen',
  'PersonalDetailsScreen',
  'AddressScreen',
  'JoinBetaScreen',
  'RemainingStepsScreen',
  'VerifyContactInformationScreen',
  'VerifyMobileScreen',
  'VerifyEmailScreen',
  'VerifyAccountScreen',
];
const ownCards: CardsRouteName[] = ['CardsDashboard', 'CardLimitScreen', 'CardSecurityScreen', 'CardTransactionsList'];
/** The limits hold for the account, with a card or without. */
const upgrade: CardsRouteName[] = ['UpgradeAccountScreen', 'UnlimitAccountScreen', 'EnableLimitlessTransactions'];
const order: CardsRouteName[] = ['Create3DSScreen', 'PickCardTypeScreen', 'CardAddressScreen', 'TopUpScreen'];

/** What a customer can open, by the banking partner's verdict. */
export function getRoutesFor(status: string | null | undefined, hasCards: boolean): CardsRouteName[] {
  switch (status) {
    case undefined:
    case null:
    case 'NOT_STARTED':
    case 'REJECTED':
      return onboarding;
    case 'INITIATED':
      return ['VerifyAccountScreen'];
    case 'REJECTED_FINAL':
      return ['KYCRejectedFinalScreen'];
    case 'APPROVED':
      return [...(hasCards ? ownCards : ['CreateCardsScreen' as const]), ...upgrade, ...order];
    default: // under review, or something new: the screen that waits asks again
      return ['KYCPendingScreen'];
  }
}
