import type { CardsOnboardingRecord } from './cardsOnboardingPersistence';

/** In the order in which they are missed. */
const requiredFields = {
  firstName: 'First Name',
  lastName: 'Last Name',
  addressField1: 'Address Line 1',
  addressCity: 'City',
  addressPostalCode: 'Postal Code',
  addressState: 'State',
  addressCountry: 'Country',
  birthDate: 'Birth Date',
  acceptedStrigaTerms: 'Terms of Service',
  acceptedStrigaPrivacyPolicy: 'Privacy Policy',
} as const satisfies Partial<Record<keyof CardsOnboardingRecord, string>>;

/** What is missing before the banking partner can be asked, or an empty text. */
export function validateOnboardingState(record?: CardsOnboardingRecord) {
  if (!record) return 'Onboarding state is undefined.';
  const missing = (Object.keys(requiredFields) as (keyof typeof requiredFields)[]).find((field) => !record[field]);
  return missing ? `Please complete the following field: ${requiredFields[missing]}` : '';
}
