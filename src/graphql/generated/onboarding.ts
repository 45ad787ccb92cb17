/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
export type OnboardingStateQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Nearly all form values are non-null strings, so whatever supplies this state has to provide a
 * string even for a field the user has not filled in. The exceptions are fatcaRelevant and
 * isInterestedIn. fatcaRelevant has three cases to tell apart: true, false and null, so a plain
 * truthiness test would merge the last two. addressFormLockedFields stands last in the type but in
 * the middle of the query; the order has no effect.
 */
export type OnboardingStateQuery = { __typename?: 'Query', Onboarding: { __typename: 'OnboardingState', id: string, step: number, firstName: string, lastName: string, email: string, country: string, document: string, fatcaRelevant?: boolean | null, corvaneTermsAndConditionsSignedAt: string, corvanePrivacyPolicySignedAt: string, marketing: string, password: string, passwordConfirmation: string, salutation: string, birthDate: string, birthCountry: string, birthCity: string, nationality: string, employmentStatus: string, employmentIndustry: string, employmentPosition: string, phoneCode: string, phoneNumber: string, addressCountry: string, addressCity: string, addressStreet: string, addressNumber: string, addressAdditional: string, addressPostcode: string, addressState: string, addressPlaceId: string, googleServerAuthCode: string, isInterestedIn?: string | null, isOnboardedInMobile: boolean, addressFormLockedFields: { __typename: 'AddressFormLockedFields', street: boolean, city: boolean, number: boolean, postcode: boolean } } };

export type UpdateOnboardingStateMutationVariables = Types.Exact<{
  /**
   * Just the wrapper key is declared here; the fields that may be sent are set by
   * OnboardingStateInput. Callers pass { onboardingStateInput: { ... } }, not the fields
   * themselves.
   */
  onboardingStateInput: Types.OnboardingStateInput;
}>;


export type UpdateOnboardingStateMutation = { __typename?: 'Mutation', updateOnboardingState?: boolean | null };

export type CardsOnboardingStateQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Unlike the general state, the personal, contact and address fields here may be null, and so may
 * kycLink and both acceptance flags. Only id, isInitialised and step are sure to have a value.
 * Code that copies values from here into the general state must turn null into a string first.
 */
export type CardsOnboardingStateQuery = { __typename?: 'Query', CardsOnboarding: { __typename: 'CardsOnboardingState', id: string, isInitialised: boolean, step: number, firstName?: string | null, lastName?: string | null, birthDate?: string | null, addressField1?: string | null, addressField2?: string | null, addressCity?: string | null, addressPostalCode?: string | null, addressState?: string | null, addressCountry?: string | null, email?: string | null, phoneCode?: string | null, phoneNumber?: string | null, kycLink?: string | null, acceptedStrigaTerms?: boolean | null, acceptedStrigaPrivacyPolicy?: boolean | null } };

export type UpdateCardsOnboardingStateMutationVariables = Types.Exact<{
  cardsOnboardingStateInput: Types.CardsOnboardingStateInput;
}>;


export type UpdateCardsOnboardingStateMutation = { __typename?: 'Mutation', updateCardsOnboardingState?: boolean | null };

/**
 * parse runs once, when the module is loaded, and throws on a syntax error, so a broken query text
 * fails at import and not at the first render. A field added here must also be added to
 * OnboardingStateQuery, because the cast does not compare the two.
 */
export const OnboardingStateDocument = parse(`query onboardingState {
  Onboarding @client {
    __typename
    id
    step
    firstName
    lastName
    email
    country
    document
    fatcaRelevant
    corvaneTermsAndConditionsSignedAt
    corvanePrivacyPolicySignedAt
    marketing
    password
    passwordConfirmation
    salutation
    birthDate
    birthCountry
    birthCity
    nationality
    employmentStatus
    employmentIndustry
    employmentPosition
    phoneCode
    phoneNumber
    addressCountry
    addressCity
    addressStreet
    addressNumber
    addressAdditional
    addressPostcode
    addressState
    addressPlaceId
    addressFormLockedFields {
      __typename
      street
      city
      number
      postcode
    }
    googleServerAuthCode
    isInterestedIn
    isOnboardedInMobile
  }
}`, { noLocation: true }) as TypedDocumentNode<OnboardingStateQuery, OnboardingStateQueryVariables>;
export const useOnboardingStateQuery = (options?: useQuery.Options<OnboardingStateQuery, OnboardingStateQueryVariables>) => useQuery(OnboardingStateDocument, useHookOptions(options));
export const useOnboardingStateLazyQuery = (options?: useLazyQuery.Options<OnboardingStateQuery, OnboardingStateQueryVariables>) => useLazyQuery(OnboardingStateDocument, useHookOptions(options));
/**
 * Suspends the component until data is ready and throws errors to the nearest error boundary, so
 * it needs both a Suspense boundary and an error boundary above it.
 */
export const useOnboardingStateSuspenseQuery = (options?: useSuspenseQuery.Options<OnboardingStateQueryVariables>) => useSuspenseQuery(OnboardingStateDocument, useHookOptions(options));

export const UpdateOnboardingStateDocument = parse(`mutation updateOnboardingState($onboardingStateInput: OnboardingStateInput!) {
  updateOnboardingState(onboardingStateInput: $onboardingStateInput) @client
}`, { noLocation: true }) as TypedDocumentNode<UpdateOnboardingStateMutation, UpdateOnboardingStateMutationVariables>;
/**
 * Returns Apollo's mutate function and result state; the update runs when mutate is called, not on
 * render.
 */
export const useUpdateOnboardingStateMutation = (options?: useMutation.Options<UpdateOnboardingStateMutation, UpdateOnboardingStateMutationVariables>) => useMutation(UpdateOnboardingStateDocument, useHookOptions(options));

/**
 * The address fields do not share all their names with the general state: this one has
 * addressField1, addressField2 and addressPostalCode, the other addressStreet, addressNumber and
 * addressPostcode.
 */
export const CardsOnboardingStateDocument = parse(`query cardsOnboardingState {
  CardsOnboarding @client {
    __typename
    id
    isInitialised
    step
    firstName
    lastName
    birthDate
    addressField1
    addressField2
    addressCity
    addressPostalCode
    addressState
    addressCountry
    email
    phoneCode
    phoneNumber
    kycLink
    acceptedStrigaTerms
    acceptedStrigaPrivacyPolicy
  }
}`, { noLocation: true }) as TypedDocumentNode<CardsOnboardingStateQuery, CardsOnboardingStateQueryVariables>;
export const useCardsOnboardingStateQuery = (options?: useQuery.Options<CardsOnboardingStateQuery, CardsOnboardingStateQueryVariables>) => useQuery(CardsOnboardingStateDocument, useHookOptions(options));
export const useCardsOnboardingStateLazyQuery = (options?: useLazyQuery.Options<CardsOnboardingStateQuery, CardsOnboardingStateQueryVariables>) => useLazyQuery(CardsOnboardingStateDocument, useHookOptions(options));
export const useCardsOnboardingStateSuspenseQuery = (options?: useSuspenseQuery.Options<CardsOnboardingStateQueryVariables>) => useSuspenseQuery(CardsOnboardingStateDocument, useHookOptions(options));

/**
 * The variable name has to match the key in UpdateCardsOnboardingStateMutationVariables exactly,
 * because variables are matched to the document by name.
 */
export const UpdateCardsOnboardingStateDocument = parse(`mutation updateCardsOnboardingState($cardsOnboardingStateInput: CardsOnboardingStateInput!) {
  updateCardsOnboardingState(
    cardsOnboardingStateInput: $cardsOnboardingStateInput
  ) @client
}`, { noLocation: true }) as TypedDocumentNode<UpdateCardsOnboardingStateMutation, UpdateCardsOnboardingStateMutationVariables>;
export const useUpdateCardsOnboardingStateMutation = (options?: useMutation.Options<UpdateCardsOnboardingStateMutation, UpdateCardsOnboardingStateMutationVariables>) => useMutation(UpdateCardsOnboardingStateDocument, useHookOptions(options));
