import {
  CardsOnboardingStateDocument,
  type CardsOnboardingStateQuery,
  OnboardingStateDocument,
  type OnboardingStateQuery,
  UpdateCardsOnboardingStateDocument,
  UpdateOnboardingStateDocument,
} from '@/graphql/generated/onboarding';
import { updateFrom } from './localRecord';

export const ONBOARDING_STATE_QUERY = OnboardingStateDocument;
export const UPDATE_ONBOARDING_STATE_MUTATION = UpdateOnboardingStateDocument;
export const CARDS_ONBOARDING_STATE_QUERY = CardsOnboardingStateDocument;
export const UPDATE_CARDS_ONBOARDING_STATE_MUTATION = UpdateCardsOnboardingStateDocument;

export const initialOnboarding: OnboardingStateQuery = {
  Onboarding: {
    __typename: 'OnboardingState',
    id: 'Onboarding',
    step: 0,
    firstName: '',
    lastName: '',
    email: '',
    country: '',
    document: '',
    fatcaRelevant: null,
    corvaneTermsAndConditionsSignedAt: '',
    corvanePrivacyPolicySignedAt: '',
    marketing: '',
    password: '',
    passwordConfirmation: '',
    salutation: '',
    birthDate: '',
    birthCountry: '',
    birthCity: '',
    nationality: '',
    employmentStatus: '',
    employmentIndustry: '',
    employmentPosition: '',
    phoneCode: '',
    phoneNumber: '',
    addressCountry: '',
    addressCity: '',
    addressStreet: '',
    addressNumber: '',
    addressAdditional: '',
    addressPostcode: '',
    addressState: '',
    addressPlaceId: '',
    addressFormLockedFields: {
      __typename: 'AddressFormLockedFields',
      street: false,
      city: false,
      number: false,
      postcode: false,
    },
    googleServerAuthCode: '',
    isInterestedIn: null,
    isOnboardedInMobile: true,
  },
};

export const initialCardsOnboarding: CardsOnboardingStateQuery = {
  CardsOnboarding: {
    __typename: 'CardsOnboardingState',
    id: 'CardsOnboarding',
    isInitialised: false,
    step: 0,
    firstName: null,
    lastName: null,
    birthDate: null,
    addressField1: null,
    addressField2: null,
    addressCity: null,
    addressPostalCode: null,
    addressState: null,
    addressCountry: null,
    email: null,
    phoneCode: null,
    phoneNumber: null,
    kycLink: null,
    acceptedStrigaTerms: null,
    acceptedStrigaPrivacyPolicy: null,
  },
};

export const onboardingMutations = {
  updateOnboardingState: updateFrom(ONBOARDING_STATE_QUERY, 'Onboarding', 'onboardingStateInput'),
  updateCardsOnboardingState: updateFrom(CARDS_ONBOARDING_STATE_QUERY, 'CardsOnboarding', 'cardsOnboardingStateInput'),
};
