/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
export type GetStrigaUserQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetStrigaUserQuery = { __typename?: 'Query', strigaUser?: { __typename?: 'StrigaUser', email?: string | null, strigaUserId?: string | null, emailVerified?: boolean | null, mobileVerified?: boolean | null, firstName?: string | null, lastName?: string | null, status?: string | null, occupation?: string | null, purposeOfAccount?: string | null, sourceOfFunds?: string | null, expectedIncomingTxVolumeYearly?: string | null, expectedOutgoingTxVolumeYearly?: string | null, acceptedStrigaTerms?: string | null, acceptedStrigaPrivacyPolicy?: string | null, sourceOfFundsOther?: string | null, purposeOfAccountOther?: string | null, selfPepDeclaration?: boolean | null, placeOfBirth?: string | null, currentTier?: number | null, nextTier?: number | null, verificationExpiryDate?: string | null, mobile?: { __typename?: 'StrigaMobile', number?: string | null, countryCode?: string | null } | null, address?: { __typename?: 'StrigaAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, postalCode?: string | null, state?: string | null, country?: string | null } | null, dateOfBirth?: { __typename?: 'StrigaDateOfBirth', day?: number | null, month?: number | null, year?: number | null } | null, currentTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null, nextTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null } | null };

export type CreateStrigaUserMutationVariables = Types.Exact<{
  strigaUser: Types.CreateStrigaUserInput;
}>;


export type CreateStrigaUserMutation = { __typename?: 'Mutation', strigaUser?: { __typename?: 'StrigaUser', email?: string | null, strigaUserId?: string | null, emailVerified?: boolean | null, mobileVerified?: boolean | null, firstName?: string | null, lastName?: string | null, status?: string | null, occupation?: string | null, purposeOfAccount?: string | null, sourceOfFunds?: string | null, expectedIncomingTxVolumeYearly?: string | null, expectedOutgoingTxVolumeYearly?: string | null, acceptedStrigaTerms?: string | null, acceptedStrigaPrivacyPolicy?: string | null, sourceOfFundsOther?: string | null, purposeOfAccountOther?: string | null, selfPepDeclaration?: boolean | null, placeOfBirth?: string | null, currentTier?: number | null, nextTier?: number | null, verificationExpiryDate?: string | null, mobile?: { __typename?: 'StrigaMobile', number?: string | null, countryCode?: string | null } | null, address?: { __typename?: 'StrigaAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, postalCode?: string | null, state?: string | null, country?: string | null } | null, dateOfBirth?: { __typename?: 'StrigaDateOfBirth', day?: number | null, month?: number | null, year?: number | null } | null, currentTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null, nextTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null } | null };

export type UpdateStrigaUserMutationVariables = Types.Exact<{
  input: Types.UpdateStrigaUserInput;
}>;


export type UpdateStrigaUserMutation = { __typename?: 'Mutation', strigaUser?: { __typename?: 'StrigaUser', email?: string | null, strigaUserId?: string | null, emailVerified?: boolean | null, mobileVerified?: boolean | null, firstName?: string | null, lastName?: string | null, status?: string | null, occupation?: string | null, purposeOfAccount?: string | null, sourceOfFunds?: string | null, expectedIncomingTxVolumeYearly?: string | null, expectedOutgoingTxVolumeYearly?: string | null, acceptedStrigaTerms?: string | null, acceptedStrigaPrivacyPolicy?: string | null, sourceOfFundsOther?: string | null, purposeOfAccountOther?: string | null, selfPepDeclaration?: boolean | null, placeOfBirth?: string | null, currentTier?: number | null, nextTier?: number | null, verificationExpiryDate?: string | null, mobile?: { __typename?: 'StrigaMobile', number?: string | null, countryCode?: string | null } | null, address?: { __typename?: 'StrigaAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, postalCode?: string | null, state?: string | null, country?: string | null } | null, dateOfBirth?: { __typename?: 'StrigaDateOfBirth', day?: number | null, month?: number | null, year?: number | null } | null, currentTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null, nextTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null } | null };

export type VerifyStrigaEmailMutationVariables = Types.Exact<{
  code: Types.Scalars['String']['input'];
}>;


export type VerifyStrigaEmailMutation = { __typename?: 'Mutation', strigaUser?: { __typename?: 'StrigaUser', email?: string | null, strigaUserId?: string | null, emailVerified?: boolean | null, mobileVerified?: boolean | null, firstName?: string | null, lastName?: string | null, status?: string | null, occupation?: string | null, purposeOfAccount?: string | null, sourceOfFunds?: string | null, expectedIncomingTxVolumeYearly?: string | null, expectedOutgoingTxVolumeYearly?: string | null, acceptedStrigaTerms?: string | null, acceptedStrigaPrivacyPolicy?: string | null, sourceOfFundsOther?: string | null, purposeOfAccountOther?: string | null, selfPepDeclaration?: boolean | null, placeOfBirth?: string | null, currentTier?: number | null, nextTier?: number | null, verificationExpiryDate?: string | null, mobile?: { __typename?: 'StrigaMobile', number?: string | null, countryCode?: string | null } | null, address?: { __typename?: 'StrigaAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, postalCode?: string | null, state?: string | null, country?: string | null } | null, dateOfBirth?: { __typename?: 'StrigaDateOfBirth', day?: number | null, month?: number | null, year?: number | null } | null, currentTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null, nextTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null } | null };

export type VerifyStrigaMobileMutationVariables = Types.Exact<{
  code: Types.Scalars['String']['input'];
}>;


export type VerifyStrigaMobileMutation = { __typename?: 'Mutation', strigaUser?: { __typename?: 'StrigaUser', email?: string | null, strigaUserId?: string | null, emailVerified?: boolean | null, mobileVerified?: boolean | null, firstName?: string | null, lastName?: string | null, status?: string | null, occupation?: string | null, purposeOfAccount?: string | null, sourceOfFunds?: string | null, expectedIncomingTxVolumeYearly?: string | null, expectedOutgoingTxVolumeYearly?: string | null, acceptedStrigaTerms?: string | null, acceptedStrigaPrivacyPolicy?: string | null, sourceOfFundsOther?: string | null, purposeOfAccountOther?: string | null, selfPepDeclaration?: boolean | null, placeOfBirth?: string | null, currentTier?: number | null, nextTier?: number | null, verificationExpiryDate?: string | null, mobile?: { __typename?: 'StrigaMobile', number?: string | null, countryCode?: string | null } | null, address?: { __typename?: 'StrigaAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, postalCode?: string | null, state?: string | null, country?: string | null } | null, dateOfBirth?: { __typename?: 'StrigaDateOfBirth', day?: number | null, month?: number | null, year?: number | null } | null, currentTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null, nextTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null } | null };

export type ResendStrigaVerificationEmailMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ResendStrigaVerificationEmailMutation = { __typename?: 'Mutation', resendStrigaVerificationEmail?: boolean | null };

export type ResendStrigaVerificationMobileMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ResendStrigaVerificationMobileMutation = { __typename?: 'Mutation', resendStrigaVerificationMobile?: boolean | null };

export type CheckStrigaUserExistsMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type CheckStrigaUserExistsMutation = { __typename?: 'Mutation', checkStrigaUserExists?: boolean | null };

export type AddUserToCardsBetaMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type AddUserToCardsBetaMutation = { __typename?: 'Mutation', addUserToCardsBeta?: boolean | null };

export type CardsPersonalDetailsInfoQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type CardsPersonalDetailsInfoQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, meta?: { __typename?: 'UserMeta', firstName?: string | null, lastName?: string | null } | null } };

export type RefeshStrigaKycTokenMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type RefeshStrigaKycTokenMutation = { __typename?: 'Mutation', refeshStrigaKycToken?: { __typename?: 'StrigaKycToken', token?: string | null, verificationLink?: string | null } | null };

export type GetStrigaLimitInfosQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetStrigaLimitInfosQuery = { __typename?: 'Query', getStrigaLimitInfos?: { __typename?: 'StrigaLimitInfos', hasReachedOutboundLimit?: boolean | null, hasReachedInboundLimit?: boolean | null, getStrigaOutboundLimitPercentageLeft?: number | null, getStrigaInboundLimitPercentageLeft?: number | null, hasReachedAnyStrigaLimit?: boolean | null, isEligibleForTierUpgrade?: boolean | null, nextTierStatus?: string | null } | null };

export type StrigaWalletQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type StrigaWalletQuery = { __typename?: 'Query', strigaWallet?: { __typename?: 'StrigaWallet', EUR?: { __typename?: 'StrigaEuroAccount', balance?: string | number | null, currency?: string | null, bankCountry?: string | null, bankAddress?: string | null, iban?: string | null, bic?: string | null, accountNumber?: string | null, bankName?: string | null, bankAccountHolderName?: string | null, provider?: string | null } | null, BTC?: { __typename?: 'StrigaCryptoAccount', balance?: string | number | null, currency?: string | null, blockchainDepositAddress?: string | null, blockchainNetwork?: string | null } | null, ETH?: { __typename?: 'StrigaCryptoAccount', balance?: string | number | null, currency?: string | null, blockchainDepositAddress?: string | null, blockchainNetwork?: string | null } | null, USDC?: { __typename?: 'StrigaCryptoAccount', balance?: string | number | null, currency?: string | null, blockchainDepositAddress?: string | null, blockchainNetwork?: string | null } | null } | null };

export type StrigaUserFieldFragment = { __typename?: 'StrigaUser', email?: string | null, strigaUserId?: string | null, emailVerified?: boolean | null, mobileVerified?: boolean | null, firstName?: string | null, lastName?: string | null, status?: string | null, occupation?: string | null, purposeOfAccount?: string | null, sourceOfFunds?: string | null, expectedIncomingTxVolumeYearly?: string | null, expectedOutgoingTxVolumeYearly?: string | null, acceptedStrigaTerms?: string | null, acceptedStrigaPrivacyPolicy?: string | null, sourceOfFundsOther?: string | null, purposeOfAccountOther?: string | null, selfPepDeclaration?: boolean | null, placeOfBirth?: string | null, currentTier?: number | null, nextTier?: number | null, verificationExpiryDate?: string | null, mobile?: { __typename?: 'StrigaMobile', number?: string | null, countryCode?: string | null } | null, address?: { __typename?: 'StrigaAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, postalCode?: string | null, state?: string | null, country?: string | null } | null, dateOfBirth?: { __typename?: 'StrigaDateOfBirth', day?: number | null, month?: number | null, year?: number | null } | null, currentTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null, nextTierInfo?: { __typename?: 'StrigaTierInfo', eligible?: boolean | null, status?: string | null, outboundLimitConsumed?: number | null, outboundLimitAllowed?: number | null, inboundLimitConsumed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null, inboundLimitAllowed?: { __typename?: 'StrigaInboundLimit', all?: number | null, va?: number | null } | null } | null };

export const GetStrigaUserDocument = parse(`query getStrigaUser {
  strigaUser {
    ...StrigaUserField
  }
}
fragment StrigaUserField on StrigaUser {
  email
  strigaUserId
  mobile {
    number
    countryCode
  }
  emailVerified
  mobileVerified
  firstName
  lastName
  status
  address {
    addressLine1
    addressLine2
    city
    postalCode
    state
    country
  }
  dateOfBirth {
    day
    month
    year
  }
  occupation
  purposeOfAccount
  sourceOfFunds
  expectedIncomingTxVolumeYearly
  expectedOutgoingTxVolumeYearly
  acceptedStrigaTerms
  acceptedStrigaPrivacyPolicy
  sourceOfFundsOther
  purposeOfAccountOther
  selfPepDeclaration
  placeOfBirth
  currentTier
  nextTier
  currentTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  nextTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  verificationExpiryDate
}`, { noLocation: true }) as TypedDocumentNode<GetStrigaUserQuery, GetStrigaUserQueryVariables>;
export const useGetStrigaUserQuery = (options?: useQuery.Options<GetStrigaUserQuery, GetStrigaUserQueryVariables>) => useQuery(GetStrigaUserDocument, useHookOptions(options));
export const useGetStrigaUserLazyQuery = (options?: useLazyQuery.Options<GetStrigaUserQuery, GetStrigaUserQueryVariables>) => useLazyQuery(GetStrigaUserDocument, useHookOptions(options));
export const useGetStrigaUserSuspenseQuery = (options?: useSuspenseQuery.Options<GetStrigaUserQueryVariables>) => useSuspenseQuery(GetStrigaUserDocument, useHookOptions(options));

export const CreateStrigaUserDocument = parse(`mutation createStrigaUser($strigaUser: CreateStrigaUserInput!) {
  strigaUser: createStrigaUser(input: $strigaUser) {
    ...StrigaUserField
  }
}
fragment StrigaUserField on StrigaUser {
  email
  strigaUserId
  mobile {
    number
    countryCode
  }
  emailVerified
  mobileVerified
  firstName
  lastName
  status
  address {
    addressLine1
    addressLine2
    city
    postalCode
    state
    country
  }
  dateOfBirth {
    day
    month
    year
  }
  occupation
  purposeOfAccount
  sourceOfFunds
  expectedIncomingTxVolumeYearly
  expectedOutgoingTxVolumeYearly
  acceptedStrigaTerms
  acceptedStrigaPrivacyPolicy
  sourceOfFundsOther
  purposeOfAccountOther
  selfPepDeclaration
  placeOfBirth
  currentTier
  nextTier
  currentTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  nextTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  verificationExpiryDate
}`, { noLocation: true }) as TypedDocumentNode<CreateStrigaUserMutation, CreateStrigaUserMutationVariables>;
export const useCreateStrigaUserMutation = (options?: useMutation.Options<CreateStrigaUserMutation, CreateStrigaUserMutationVariables>) => useMutation(CreateStrigaUserDocument, useHookOptions(options));

export const UpdateStrigaUserDocument = parse(`mutation updateStrigaUser($input: UpdateStrigaUserInput!) {
  strigaUser: updateStrigaUser(input: $input) {
    ...StrigaUserField
  }
}
fragment StrigaUserField on StrigaUser {
  email
  strigaUserId
  mobile {
    number
    countryCode
  }
  emailVerified
  mobileVerified
  firstName
  lastName
  status
  address {
    addressLine1
    addressLine2
    city
    postalCode
    state
    country
  }
  dateOfBirth {
    day
    month
    year
  }
  occupation
  purposeOfAccount
  sourceOfFunds
  expectedIncomingTxVolumeYearly
  expectedOutgoingTxVolumeYearly
  acceptedStrigaTerms
  acceptedStrigaPrivacyPolicy
  sourceOfFundsOther
  purposeOfAccountOther
  selfPepDeclaration
  placeOfBirth
  currentTier
  nextTier
  currentTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  nextTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  verificationExpiryDate
}`, { noLocation: true }) as TypedDocumentNode<UpdateStrigaUserMutation, UpdateStrigaUserMutationVariables>;
export const useUpdateStrigaUserMutation = (options?: useMutation.Options<UpdateStrigaUserMutation, UpdateStrigaUserMutationVariables>) => useMutation(UpdateStrigaUserDocument, useHookOptions(options));

export const VerifyStrigaEmailDocument = parse(`mutation verifyStrigaEmail($code: String!) {
  strigaUser: verifyStrigaEmail(code: $code) {
    ...StrigaUserField
  }
}
fragment StrigaUserField on StrigaUser {
  email
  strigaUserId
  mobile {
    number
    countryCode
  }
  emailVerified
  mobileVerified
  firstName
  lastName
  status
  address {
    addressLine1
    addressLine2
    city
    postalCode
    state
    country
  }
  dateOfBirth {
    day
    month
    year
  }
  occupation
  purposeOfAccount
  sourceOfFunds
  expectedIncomingTxVolumeYearly
  expectedOutgoingTxVolumeYearly
  acceptedStrigaTerms
  acceptedStrigaPrivacyPolicy
  sourceOfFundsOther
  purposeOfAccountOther
  selfPepDeclaration
  placeOfBirth
  currentTier
  nextTier
  currentTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  nextTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  verificationExpiryDate
}`, { noLocation: true }) as TypedDocumentNode<VerifyStrigaEmailMutation, VerifyStrigaEmailMutationVariables>;
export const useVerifyStrigaEmailMutation = (options?: useMutation.Options<VerifyStrigaEmailMutation, VerifyStrigaEmailMutationVariables>) => useMutation(VerifyStrigaEmailDocument, useHookOptions(options));

export const VerifyStrigaMobileDocument = parse(`mutation verifyStrigaMobile($code: String!) {
  strigaUser: verifyStrigaMobile(code: $code) {
    ...StrigaUserField
  }
}
fragment StrigaUserField on StrigaUser {
  email
  strigaUserId
  mobile {
    number
    countryCode
  }
  emailVerified
  mobileVerified
  firstName
  lastName
  status
  address {
    addressLine1
    addressLine2
    city
    postalCode
    state
    country
  }
  dateOfBirth {
    day
    month
    year
  }
  occupation
  purposeOfAccount
  sourceOfFunds
  expectedIncomingTxVolumeYearly
  expectedOutgoingTxVolumeYearly
  acceptedStrigaTerms
  acceptedStrigaPrivacyPolicy
  sourceOfFundsOther
  purposeOfAccountOther
  selfPepDeclaration
  placeOfBirth
  currentTier
  nextTier
  currentTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  nextTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  verificationExpiryDate
}`, { noLocation: true }) as TypedDocumentNode<VerifyStrigaMobileMutation, VerifyStrigaMobileMutationVariables>;
export const useVerifyStrigaMobileMutation = (options?: useMutation.Options<VerifyStrigaMobileMutation, VerifyStrigaMobileMutationVariables>) => useMutation(VerifyStrigaMobileDocument, useHookOptions(options));

export const ResendStrigaVerificationEmailDocument = parse(`mutation resendStrigaVerificationEmail {
  resendStrigaVerificationEmail
}`, { noLocation: true }) as TypedDocumentNode<ResendStrigaVerificationEmailMutation, ResendStrigaVerificationEmailMutationVariables>;
export const useResendStrigaVerificationEmailMutation = (options?: useMutation.Options<ResendStrigaVerificationEmailMutation, ResendStrigaVerificationEmailMutationVariables>) => useMutation(ResendStrigaVerificationEmailDocument, useHookOptions(options));

export const ResendStrigaVerificationMobileDocument = parse(`mutation resendStrigaVerificationMobile {
  resendStrigaVerificationMobile
}`, { noLocation: true }) as TypedDocumentNode<ResendStrigaVerificationMobileMutation, ResendStrigaVerificationMobileMutationVariables>;
export const useResendStrigaVerificationMobileMutation = (options?: useMutation.Options<ResendStrigaVerificationMobileMutation, ResendStrigaVerificationMobileMutationVariables>) => useMutation(ResendStrigaVerificationMobileDocument, useHookOptions(options));

export const CheckStrigaUserExistsDocument = parse(`mutation checkStrigaUserExists {
  checkStrigaUserExists
}`, { noLocation: true }) as TypedDocumentNode<CheckStrigaUserExistsMutation, CheckStrigaUserExistsMutationVariables>;
export const useCheckStrigaUserExistsMutation = (options?: useMutation.Options<CheckStrigaUserExistsMutation, CheckStrigaUserExistsMutationVariables>) => useMutation(CheckStrigaUserExistsDocument, useHookOptions(options));

export const AddUserToCardsBetaDocument = parse(`mutation addUserToCardsBeta {
  addUserToCardsBeta
}`, { noLocation: true }) as TypedDocumentNode<AddUserToCardsBetaMutation, AddUserToCardsBetaMutationVariables>;
export const useAddUserToCardsBetaMutation = (options?: useMutation.Options<AddUserToCardsBetaMutation, AddUserToCardsBetaMutationVariables>) => useMutation(AddUserToCardsBetaDocument, useHookOptions(options));

export const CardsPersonalDetailsInfoDocument = parse(`query cardsPersonalDetailsInfo {
  user {
    id
    meta {
      firstName
      lastName
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<CardsPersonalDetailsInfoQuery, CardsPersonalDetailsInfoQueryVariables>;
export const useCardsPersonalDetailsInfoQuery = (options?: useQuery.Options<CardsPersonalDetailsInfoQuery, CardsPersonalDetailsInfoQueryVariables>) => useQuery(CardsPersonalDetailsInfoDocument, useHookOptions(options));
export const useCardsPersonalDetailsInfoLazyQuery = (options?: useLazyQuery.Options<CardsPersonalDetailsInfoQuery, CardsPersonalDetailsInfoQueryVariables>) => useLazyQuery(CardsPersonalDetailsInfoDocument, useHookOptions(options));
export const useCardsPersonalDetailsInfoSuspenseQuery = (options?: useSuspenseQuery.Options<CardsPersonalDetailsInfoQueryVariables>) => useSuspenseQuery(CardsPersonalDetailsInfoDocument, useHookOptions(options));

export const RefeshStrigaKycTokenDocument = parse(`mutation refeshStrigaKycToken {
  refeshStrigaKycToken {
    token
    verificationLink
  }
}`, { noLocation: true }) as TypedDocumentNode<RefeshStrigaKycTokenMutation, RefeshStrigaKycTokenMutationVariables>;
export const useRefeshStrigaKycTokenMutation = (options?: useMutation.Options<RefeshStrigaKycTokenMutation, RefeshStrigaKycTokenMutationVariables>) => useMutation(RefeshStrigaKycTokenDocument, useHookOptions(options));

export const GetStrigaLimitInfosDocument = parse(`query getStrigaLimitInfos {
  getStrigaLimitInfos {
    hasReachedOutboundLimit
    hasReachedInboundLimit
    getStrigaOutboundLimitPercentageLeft
    getStrigaInboundLimitPercentageLeft
    hasReachedAnyStrigaLimit
    isEligibleForTierUpgrade
    nextTierStatus
  }
}`, { noLocation: true }) as TypedDocumentNode<GetStrigaLimitInfosQuery, GetStrigaLimitInfosQueryVariables>;
export const useGetStrigaLimitInfosQuery = (options?: useQuery.Options<GetStrigaLimitInfosQuery, GetStrigaLimitInfosQueryVariables>) => useQuery(GetStrigaLimitInfosDocument, useHookOptions(options));
export const useGetStrigaLimitInfosLazyQuery = (options?: useLazyQuery.Options<GetStrigaLimitInfosQuery, GetStrigaLimitInfosQueryVariables>) => useLazyQuery(GetStrigaLimitInfosDocument, useHookOptions(options));
export const useGetStrigaLimitInfosSuspenseQuery = (options?: useSuspenseQuery.Options<GetStrigaLimitInfosQueryVariables>) => useSuspenseQuery(GetStrigaLimitInfosDocument, useHookOptions(options));

export const StrigaWalletDocument = parse(`query strigaWallet {
  strigaWallet {
    EUR {
      balance
      currency
      bankCountry
      bankAddress
      iban
      bic
      accountNumber
      bankName
      bankAccountHolderName
      provider
    }
    BTC {
      balance
      currency
      blockchainDepositAddress
      blockchainNetwork
    }
    ETH {
      balance
      currency
      blockchainDepositAddress
      blockchainNetwork
    }
    USDC {
      balance
      currency
      blockchainDepositAddress
      blockchainNetwork
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<StrigaWalletQuery, StrigaWalletQueryVariables>;
export const useStrigaWalletQuery = (options?: useQuery.Options<StrigaWalletQuery, StrigaWalletQueryVariables>) => useQuery(StrigaWalletDocument, useHookOptions(options));
export const useStrigaWalletLazyQuery = (options?: useLazyQuery.Options<StrigaWalletQuery, StrigaWalletQueryVariables>) => useLazyQuery(StrigaWalletDocument, useHookOptions(options));
export const useStrigaWalletSuspenseQuery = (options?: useSuspenseQuery.Options<StrigaWalletQueryVariables>) => useSuspenseQuery(StrigaWalletDocument, useHookOptions(options));

export const StrigaUserFieldFragmentDoc = parse(`fragment StrigaUserField on StrigaUser {
  email
  strigaUserId
  mobile {
    number
    countryCode
  }
  emailVerified
  mobileVerified
  firstName
  lastName
  status
  address {
    addressLine1
    addressLine2
    city
    postalCode
    state
    country
  }
  dateOfBirth {
    day
    month
    year
  }
  occupation
  purposeOfAccount
  sourceOfFunds
  expectedIncomingTxVolumeYearly
  expectedOutgoingTxVolumeYearly
  acceptedStrigaTerms
  acceptedStrigaPrivacyPolicy
  sourceOfFundsOther
  purposeOfAccountOther
  selfPepDeclaration
  placeOfBirth
  currentTier
  nextTier
  currentTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  nextTierInfo {
    eligible
    status
    inboundLimitConsumed {
      all
      va
    }
    inboundLimitAllowed {
      all
      va
    }
    outboundLimitConsumed
    outboundLimitAllowed
  }
  verificationExpiryDate
}`, { noLocation: true }) as TypedDocumentNode<StrigaUserFieldFragment, Record<string, never>>;