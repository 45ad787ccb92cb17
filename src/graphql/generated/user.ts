/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSubscription, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * Supplies React components with typed Apollo hooks for signing in, email checks, password reset
 * mails, two-factor setup, profile data, the home screen, fraud and terms notices, tutorials and
 * info cards. A caller's options go through useHookOptions to an Apollo hook, together with a
 * document parsed once at module load and cast to its result and variable types. Many queries read
 * different fields of the same root `user`, and under Apollo's default cache rules those that
 * select its id share one cached entry. Most mutations return only a nullable boolean, so the
 * caller has to refresh cached data after they succeed.
 */
export type AuthenticateMutationVariables = Types.Exact<{
  /**
   * A plain string, so a misspelled service name isn't caught by the compiler and only shows when
   * the server answers.
   */
  serviceName: Types.Scalars['String']['input'];
  params: Types.AuthenticateParamsInput;
}>;


/**
 * Either a finished login or a request for a second factor. Test `__typename ===
 * 'MultiFactorResult'` or `'mfaToken' in result` to narrow it; a negative test on __typename
 * narrows less, since the key is optional. Even in a LoginResult, tokens, user and sessionId can
 * each be null.
 */
export type AuthenticateMutation = { __typename?: 'Mutation', authenticate?:
    | { __typename?: 'LoginResult', sessionId?: string | null, tokens?: { __typename?: 'Tokens', refreshToken: string, accessToken: string } | null, user?: { __typename?: 'SessionUser', anonymousId?: string | null, id: string } | null }
    | { __typename?: 'MultiFactorResult', mfaToken: string }
   | null };

export type CreateUserMutationVariables = Types.Exact<{
  user: Types.CreateUserAppInput;
}>;


/**
 * No id or tokens come back, so this result alone can't sign the new user in.
 */
export type CreateUserMutation = { __typename?: 'Mutation', createUser?: boolean | null };

export type SaveUtmDetailsMutationVariables = Types.Exact<{
  utm: Types.SaveUtmInput;
}>;


export type SaveUtmDetailsMutation = { __typename?: 'Mutation', saveUtmDetails?: boolean | null };

export type ResendVerificationEmailMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  /**
   * Optional to match `$recaptchaToken: String`. The type lets a caller leave it out, but whether
   * the request is then accepted is up to the server.
   */
  recaptchaToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


/**
 * Read as data.sendVerificationEmail: the key follows the schema field, whereas the type and hook
 * are named after the operation, resendVerificationEmail.
 */
export type ResendVerificationEmailMutation = { __typename?: 'Mutation', sendVerificationEmail?: boolean | null };

export type IsEmailVerifiedQueryVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
}>;


/**
 * Non-null at the top level, so a failure to resolve it shows up as an error and can't be mistaken
 * for false.
 */
export type IsEmailVerifiedQuery = { __typename?: 'Query', isEmailVerified: boolean };

export type UserVerificationByIdQueryVariables = Types.Exact<{
  userId: Types.Scalars['String']['input'];
}>;


/**
 * Null for the whole object and isVerified: false are two different answers, which a short
 * `?.isVerified` truthiness test would merge.
 */
export type UserVerificationByIdQuery = { __typename?: 'Query', userVerificationById?: { __typename?: 'UserVerification', isVerified: boolean } | null };

export type OnEmailVerifiedSubscriptionVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
}>;


/**
 * The event repeats the email next to the verdict, so a receiver can make sure it concerns the
 * address now on screen.
 */
export type OnEmailVerifiedSubscription = { __typename?: 'Subscription', onEmailVerified: { __typename?: 'EmailVerification', email: string, verified: boolean } };

export type UpdateEmailMutationVariables = Types.Exact<{
  /**
   * Both addresses are plain strings, so swapping oldEmail and newEmail still compiles.
   */
  oldEmail: Types.Scalars['String']['input'];
  newEmail: Types.Scalars['String']['input'];
}>;


export type UpdateEmailMutation = { __typename?: 'Mutation', updateEmail?: boolean | null };

export type SendResetPasswordEmailMutationVariables = Types.Exact<{
  email: Types.Scalars['String']['input'];
  recaptchaToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type SendResetPasswordEmailMutation = { __typename?: 'Mutation', sendResetPasswordEmail?: boolean | null };

export type TwoFactorSecretQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Once the object is present, only base32 and otpauth_url can be relied on. The QR fields and the
 * other encodings may be null and need a fallback, for instance drawing the code from otpauth_url.
 */
export type TwoFactorSecretQuery = { __typename?: 'Query', twoFactorSecret?: { __typename?: 'TwoFactorSecret', ascii?: string | null, base32: string, hex?: string | null, qr_code_ascii?: string | null, qr_code_hex?: string | null, qr_code_base32?: string | null, google_auth_qr?: string | null, otpauth_url: string } | null };

export type SetLoggedInBeforeMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type SetLoggedInBeforeMutation = { __typename?: 'Mutation', setLoggedInBefore?: boolean | null };

export type GetAuthenticatedUserQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * user is non-null here and in the other user queries, so data never holds a null user. Flags such
 * as frozen, loggedInBefore and isOnboardedInMobile can be null, a third state beside true and
 * false.
 */
export type GetAuthenticatedUserQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, splitIoId?: string | null, locale?: string | null, frozen?: boolean | null, twoFactorEnabled: boolean, isVerified: boolean, clientSecret: string, isOnboardedInMobile?: boolean | null, createdAt: string, isFraudWarningChecked?: boolean | null, loggedInBefore?: boolean | null } };

export type UserQueryQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The doubled Query is regular naming: the operation is called userQuery, and the generator
 * appends Query for the result and QueryVariables for the variables.
 */
export type UserQueryQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, locale?: string | null, frozen?: boolean | null, twoFactorEnabled: boolean, isVerified: boolean, clientSecret: string } };

export type UserOnboardingQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * disabledEmailNotifications may be null or an empty array. Neither lists anything, but only the
 * array can take includes() without a guard.
 */
export type UserOnboardingQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, twoFactorEnabled: boolean, isVerified: boolean, disabledEmailNotifications?: Array<string> | null, isOnboardedInMobile?: boolean | null, meta?: { __typename?: 'UserMeta', firstName?: string | null, lastName?: string | null } | null } };

export type PersonalInfoQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Has one non-null email string, while UserEmailQuery returns a list of address objects; they are
 * separate schema fields.
 */
export type PersonalInfoQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, locale?: string | null, twoFactorEnabled: boolean, email: string, meta?: { __typename?: 'UserMeta', firstName?: string | null, lastName?: string | null } | null } };

export type UserEmailQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The list can't be null but may be empty, and TypeScript doesn't warn by default: with emails =
 * [], emails[0].address throws.
 */
export type UserEmailQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, emails: Array<{ __typename?: 'UserEmail', address: string }> } };

export type GetUserInfoQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetUserInfoQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string } };

export type UserFirstNameQueryQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type UserFirstNameQueryQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, meta?: { __typename?: 'UserMeta', firstName?: string | null } | null } };

export type PremiumTradingInfoCardQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Structurally identical to UserFirstNameQueryQuery, so TypeScript accepts a value of either type
 * for the other.
 */
export type PremiumTradingInfoCardQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, meta?: { __typename?: 'UserMeta', firstName?: string | null } | null } };

export type UserClientSecretQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type UserClientSecretQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, clientSecret: string } };

export type IsFraudWarningDismissedQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The flag can be null. A test written as `=== false` would miss that case, while `!value` covers
 * both.
 */
export type IsFraudWarningDismissedQuery = { __typename?: 'Query', user: { __typename?: 'User', isFraudWarningChecked?: boolean | null } };

export type GetHomeUserQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * __typename is required on the user, the transaction page and the two amounts of a transaction
 * because the document names it there. Elsewhere it is optional, as Apollo adds it by default at
 * run time. portfolioAssets and getTransactions can be null while user is present.
 */
export type GetHomeUserQuery = { __typename?: 'Query', user: { __typename: 'User', id: string, isVerified: boolean, createdAt: string, meta?: { __typename?: 'UserMeta', firstName?: string | null, lastName?: string | null } | null, combinedAssets?: { __typename?: 'CombinedAssets', balance: { __typename?: 'Amount', value?: string | null, valueString?: string | null, currency?: string | null, unit?: string | null } } | null }, portfolioAssets?: { __typename?: 'PortfolioAssets', combinedBalanceEur?: string | null } | null, getTransactions?: { __typename: 'TransactionPage', total: number, currentCount: number, transactions: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null } | null }> } | null };

export type DismissFraudWarningMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type DismissFraudWarningMutation = { __typename?: 'Mutation', dismissFraudWarning?: boolean | null };

export type GetCorvane3TermsAndConditionsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * A nullable string, so a missing value is the only sign here that no signing time is recorded.
 */
export type GetCorvane3TermsAndConditionsQuery = { __typename?: 'Query', user: { __typename?: 'User', corvane3TermsAndConditionsSignedAt?: string | null } };

export type UpdateCorvaneTermsMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type UpdateCorvaneTermsMutation = { __typename?: 'Mutation', updateCorvaneTerms?: boolean | null };

export type UserTutorialsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Null may occur at userTutorials and again one level down, so reading a count takes both guards:
 * data.userTutorials?.wealthPortfolioItemsTutorial?.timesSeen ?? 0.
 */
export type UserTutorialsQuery = { __typename?: 'Query', userTutorials?: { __typename?: 'UserTutorials', wealthPortfolioItemsTutorial?: { __typename?: 'TutorialRecord', lastSeenAt?: string | null, timesSeen: number } | null } | null };

export type UpdateUserTutorialsMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type UpdateUserTutorialsMutation = { __typename?: 'Mutation', updateUserTutorials?: { __typename?: 'UserTutorials', wealthPortfolioItemsTutorial?: { __typename?: 'TutorialRecord', timesSeen: number, lastSeenAt?: string | null } | null } | null };

export type GetFlexibleInfoCardQueryVariables = Types.Exact<{
  /**
   * Typed as Locale, not string, so a value such as user.locale, which is a nullable string, can't
   * be passed without being checked or mapped first.
   */
  locale: Types.Locale;
}>;


/**
 * variant is an open string, so a switch over it needs a default case. data can be null even
 * though variant is set, and the width, height and view box of the illustration can each be
 * missing.
 */
export type GetFlexibleInfoCardQuery = { __typename?: 'Query', getFlexibleInfoCard?: { __typename?: 'FlexibleInfoCard', variant: string, data?: { __typename?: 'FlexibleInfoCardData', title?: string | null, body?: string | null, bodyWithLinks?: string | null, background?: string | null, illustration?: string | null, illustrationWidth?: number | null, illustrationHeight?: number | null, illustrationViewBox?: string | null } | null } | null };

/**
 * The two union members have no common field in this selection, so each gets its own inline
 * fragment and a response carries only one set. The __typename that Apollo adds to the request
 * tells the branches apart.
 */
export const AuthenticateDocument = parse(`mutation authenticate($serviceName: String!, $params: AuthenticateParamsInput!) {
  authenticate(serviceName: $serviceName, params: $params) {
    ... on MultiFactorResult {
      mfaToken
    }
    ... on LoginResult {
      sessionId
      tokens {
        refreshToken
        accessToken
      }
      user {
        anonymousId
        id
      }
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<AuthenticateMutation, AuthenticateMutationVariables>;
/**
 * A resolved call isn't yet a login. If the result holds mfaToken there are no tokens to store,
 * and the caller has to carry that value into its second-factor step.
 */
export const useAuthenticateMutation = (options?: useMutation.Options<AuthenticateMutation, AuthenticateMutationVariables>) => useMutation(AuthenticateDocument, useHookOptions(options));

export const CreateUserDocument = parse(`mutation createUser($user: CreateUserAppInput!) {
  createUser(user: $user)
}`, { noLocation: true }) as TypedDocumentNode<CreateUserMutation, CreateUserMutationVariables>;
/**
 * Apollo doesn't deduplicate mutations, so a double submit sends createUser twice; block the form
 * while loading is true.
 */
export const useCreateUserMutation = (options?: useMutation.Options<CreateUserMutation, CreateUserMutationVariables>) => useMutation(CreateUserDocument, useHookOptions(options));

export const SaveUtmDetailsDocument = parse(`mutation saveUtmDetails($utm: SaveUtmInput!) {
  saveUtmDetails(utm: $utm)
}`, { noLocation: true }) as TypedDocumentNode<SaveUtmDetailsMutation, SaveUtmDetailsMutationVariables>;
/**
 * Even when nobody waits for the answer, the promise from mutate rejects on failure by default, so
 * it needs a catch to avoid an unhandled rejection.
 */
export const useSaveUtmDetailsMutation = (options?: useMutation.Options<SaveUtmDetailsMutation, SaveUtmDetailsMutationVariables>) => useMutation(SaveUtmDetailsDocument, useHookOptions(options));

/**
 * resendVerificationEmail is only a label for this operation, used for example in refetchQueries
 * or logs. sendVerificationEmail is the name that has to exist in the schema.
 */
export const ResendVerificationEmailDocument = parse(`mutation resendVerificationEmail($email: String!, $recaptchaToken: String) {
  sendVerificationEmail(email: $email, recaptchaToken: $recaptchaToken)
}`, { noLocation: true }) as TypedDocumentNode<ResendVerificationEmailMutation, ResendVerificationEmailMutationVariables>;
export const useResendVerificationEmailMutation = (options?: useMutation.Options<ResendVerificationEmailMutation, ResendVerificationEmailMutationVariables>) => useMutation(ResendVerificationEmailDocument, useHookOptions(options));

export const IsEmailVerifiedDocument = parse(`query isEmailVerified($email: String!) {
  isEmailVerified(email: $email)
}`, { noLocation: true }) as TypedDocumentNode<IsEmailVerifiedQuery, IsEmailVerifiedQueryVariables>;
/**
 * Under the default cache-first policy a false answer is cached for this email, and mounting again
 * repeats it. Seeing the change takes pollInterval, refetch or the onEmailVerified subscription.
 */
export const useIsEmailVerifiedQuery = (options?: useQuery.Options<IsEmailVerifiedQuery, IsEmailVerifiedQueryVariables>) => useQuery(IsEmailVerifiedDocument, useHookOptions(options));
/**
 * Suits a check made once the address has been typed in full. A cached answer may be returned here
 * too, unless fetchPolicy says network-only.
 */
export const useIsEmailVerifiedLazyQuery = (options?: useLazyQuery.Options<IsEmailVerifiedQuery, IsEmailVerifiedQueryVariables>) => useLazyQuery(IsEmailVerifiedDocument, useHookOptions(options));
/**
 * Each email is its own cache entry, so a new address suspends again while a known one can render
 * at once.
 */
export const useIsEmailVerifiedSuspenseQuery = (options?: useSuspenseQuery.Options<IsEmailVerifiedQueryVariables>) => useSuspenseQuery(IsEmailVerifiedDocument, useHookOptions(options));

export const UserVerificationByIdDocument = parse(`query userVerificationById($userId: String!) {
  userVerificationById(userId: $userId) {
    isVerified
  }
}`, { noLocation: true }) as TypedDocumentNode<UserVerificationByIdQuery, UserVerificationByIdQueryVariables>;
/**
 * While userId is still unknown, pass skip: true, or the request goes out without a variable the
 * server requires.
 */
export const useUserVerificationByIdQuery = (options?: useQuery.Options<UserVerificationByIdQuery, UserVerificationByIdQueryVariables>) => useQuery(UserVerificationByIdDocument, useHookOptions(options));
export const useUserVerificationByIdLazyQuery = (options?: useLazyQuery.Options<UserVerificationByIdQuery, UserVerificationByIdQueryVariables>) => useLazyQuery(UserVerificationByIdDocument, useHookOptions(options));
export const useUserVerificationByIdSuspenseQuery = (options?: useSuspenseQuery.Options<UserVerificationByIdQueryVariables>) => useSuspenseQuery(UserVerificationByIdDocument, useHookOptions(options));

export const OnEmailVerifiedDocument = parse(`subscription onEmailVerified($email: String!) {
  onEmailVerified(email: $email) {
    email
    verified
  }
}`, { noLocation: true }) as TypedDocumentNode<OnEmailVerifiedSubscription, OnEmailVerifiedSubscriptionVariables>;
/**
 * Opens on mount and restarts when the email changes. Subscriptions don't by themselves replay
 * past events, so an address verified before mounting is better found with the isEmailVerified
 * query.
 */
export const useOnEmailVerifiedSubscription = (options?: useSubscription.Options<OnEmailVerifiedSubscription, OnEmailVerifiedSubscriptionVariables>) => useSubscription(OnEmailVerifiedDocument, useHookOptions(options));

export const UpdateEmailDocument = parse(`mutation updateEmail($oldEmail: String!, $newEmail: String!) {
  updateEmail(oldEmail: $oldEmail, newEmail: $newEmail)
}`, { noLocation: true }) as TypedDocumentNode<UpdateEmailMutation, UpdateEmailMutationVariables>;
/**
 * The boolean brings no new address with it, so the email and emails fields cached by other
 * queries stay the same until they are refetched.
 */
export const useUpdateEmailMutation = (options?: useMutation.Options<UpdateEmailMutation, UpdateEmailMutationVariables>) => useMutation(UpdateEmailDocument, useHookOptions(options));

export const SendResetPasswordEmailDocument = parse(`mutation sendResetPasswordEmail($email: String!, $recaptchaToken: String) {
  sendResetPasswordEmail(email: $email, recaptchaToken: $recaptchaToken)
}`, { noLocation: true }) as TypedDocumentNode<SendResetPasswordEmailMutation, SendResetPasswordEmailMutationVariables>;
/**
 * false or null in data is not an error to Apollo and onCompleted runs for it too, so a success
 * message should check the value first.
 */
export const useSendResetPasswordEmailMutation = (options?: useMutation.Options<SendResetPasswordEmailMutation, SendResetPasswordEmailMutationVariables>) => useMutation(SendResetPasswordEmailDocument, useHookOptions(options));

/**
 * The names with underscores belong to the schema. Getting camel case in the result would take an
 * alias, such as `googleAuthQr: google_auth_qr`, and the same change in TwoFactorSecretQuery.
 */
export const TwoFactorSecretDocument = parse(`query twoFactorSecret {
  twoFactorSecret {
    ascii
    base32
    hex
    qr_code_ascii
    qr_code_hex
    qr_code_base32
    google_auth_qr
    otpauth_url
  }
}`, { noLocation: true }) as TypedDocumentNode<TwoFactorSecretQuery, TwoFactorSecretQueryVariables>;
/**
 * Asks for the secret as soon as the component renders, so use it where two-factor setup is
 * already under way.
 */
export const useTwoFactorSecretQuery = (options?: useQuery.Options<TwoFactorSecretQuery, TwoFactorSecretQueryVariables>) => useQuery(TwoFactorSecretDocument, useHookOptions(options));
/**
 * Holds the request back until execute is called, for instance when the user starts the setup.
 */
export const useTwoFactorSecretLazyQuery = (options?: useLazyQuery.Options<TwoFactorSecretQuery, TwoFactorSecretQueryVariables>) => useLazyQuery(TwoFactorSecretDocument, useHookOptions(options));
export const useTwoFactorSecretSuspenseQuery = (options?: useSuspenseQuery.Options<TwoFactorSecretQueryVariables>) => useSuspenseQuery(TwoFactorSecretDocument, useHookOptions(options));

/**
 * No argument names a user, so the server has to work out who is meant from the request itself.
 */
export const SetLoggedInBeforeDocument = parse(`mutation setLoggedInBefore {
  setLoggedInBefore
}`, { noLocation: true }) as TypedDocumentNode<SetLoggedInBeforeMutation, SetLoggedInBeforeMutationVariables>;
/**
 * A cached loggedInBefore doesn't change with this call. Code that branches on it in the same
 * session has to refetch the user or update the cache.
 */
export const useSetLoggedInBeforeMutation = (options?: useMutation.Options<SetLoggedInBeforeMutation, SetLoggedInBeforeMutationVariables>) => useMutation(SetLoggedInBeforeDocument, useHookOptions(options));

/**
 * Selecting id lets Apollo's default cache file the user under its type and id, such as User:42.
 * Fields fetched here are then merged with those from personalInfo or getHomeUser, and dropping id
 * would cut that link.
 */
export const GetAuthenticatedUserDocument = parse(`query getAuthenticatedUser {
  user {
    id
    splitIoId
    locale
    frozen
    twoFactorEnabled
    isVerified
    clientSecret
    isOnboardedInMobile
    createdAt
    isFraudWarningChecked
    loggedInBefore
  }
}`, { noLocation: true }) as TypedDocumentNode<GetAuthenticatedUserQuery, GetAuthenticatedUserQueryVariables>;
/**
 * Components that watch the same cached user re-render when this query brings in changed fields,
 * even if they use another of the user hooks.
 */
export const useGetAuthenticatedUserQuery = (options?: useQuery.Options<GetAuthenticatedUserQuery, GetAuthenticatedUserQueryVariables>) => useQuery(GetAuthenticatedUserDocument, useHookOptions(options));
export const useGetAuthenticatedUserLazyQuery = (options?: useLazyQuery.Options<GetAuthenticatedUserQuery, GetAuthenticatedUserQueryVariables>) => useLazyQuery(GetAuthenticatedUserDocument, useHookOptions(options));
export const useGetAuthenticatedUserSuspenseQuery = (options?: useSuspenseQuery.Options<GetAuthenticatedUserQueryVariables>) => useSuspenseQuery(GetAuthenticatedUserDocument, useHookOptions(options));

/**
 * Each field here is also in getAuthenticatedUser, so once that query has run, the default
 * cache-first policy can answer this one without a request.
 */
export const UserQueryDocument = parse(`query userQuery {
  user {
    id
    locale
    frozen
    twoFactorEnabled
    isVerified
    clientSecret
  }
}`, { noLocation: true }) as TypedDocumentNode<UserQueryQuery, UserQueryQueryVariables>;
/**
 * Hook names are `use`, the operation name and a suffix. With userQuery that gives
 * useUserQueryQuery here, then useUserQueryLazyQuery and useUserQuerySuspenseQuery.
 */
export const useUserQueryQuery = (options?: useQuery.Options<UserQueryQuery, UserQueryQueryVariables>) => useQuery(UserQueryDocument, useHookOptions(options));
export const useUserQueryLazyQuery = (options?: useLazyQuery.Options<UserQueryQuery, UserQueryQueryVariables>) => useLazyQuery(UserQueryDocument, useHookOptions(options));
export const useUserQuerySuspenseQuery = (options?: useSuspenseQuery.Options<UserQueryQueryVariables>) => useSuspenseQuery(UserQueryDocument, useHookOptions(options));

/**
 * meta and both names inside it can be null, so a greeting built from them needs a fallback.
 */
export const UserOnboardingDocument = parse(`query userOnboarding {
  user {
    id
    twoFactorEnabled
    isVerified
    disabledEmailNotifications
    isOnboardedInMobile
    meta {
      firstName
      lastName
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<UserOnboardingQuery, UserOnboardingQueryVariables>;
/**
 * isVerified and twoFactorEnabled are undefined through data?.user while loading. Check loading
 * first, or a finished step is briefly treated as still to do.
 */
export const useUserOnboardingQuery = (options?: useQuery.Options<UserOnboardingQuery, UserOnboardingQueryVariables>) => useQuery(UserOnboardingDocument, useHookOptions(options));
export const useUserOnboardingLazyQuery = (options?: useLazyQuery.Options<UserOnboardingQuery, UserOnboardingQueryVariables>) => useLazyQuery(UserOnboardingDocument, useHookOptions(options));
export const useUserOnboardingSuspenseQuery = (options?: useSuspenseQuery.Options<UserOnboardingQueryVariables>) => useSuspenseQuery(UserOnboardingDocument, useHookOptions(options));

export const PersonalInfoDocument = parse(`query personalInfo {
  user {
    id
    locale
    twoFactorEnabled
    email
    meta {
      firstName
      lastName
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<PersonalInfoQuery, PersonalInfoQueryVariables>;
export const usePersonalInfoQuery = (options?: useQuery.Options<PersonalInfoQuery, PersonalInfoQueryVariables>) => useQuery(PersonalInfoDocument, useHookOptions(options));
export const usePersonalInfoLazyQuery = (options?: useLazyQuery.Options<PersonalInfoQuery, PersonalInfoQueryVariables>) => useLazyQuery(PersonalInfoDocument, useHookOptions(options));
/**
 * data.user is there once this returns, but meta and the names below it still need guards.
 */
export const usePersonalInfoSuspenseQuery = (options?: useSuspenseQuery.Options<PersonalInfoQueryVariables>) => useSuspenseQuery(PersonalInfoDocument, useHookOptions(options));

/**
 * Asks for the address of each entry and nothing else, so a caller can't tell from this result
 * which one is primary or verified.
 */
export const UserEmailDocument = parse(`query userEmail {
  user {
    id
    emails {
      address
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<UserEmailQuery, UserEmailQueryVariables>;
export const useUserEmailQuery = (options?: useQuery.Options<UserEmailQuery, UserEmailQueryVariables>) => useQuery(UserEmailDocument, useHookOptions(options));
export const useUserEmailLazyQuery = (options?: useLazyQuery.Options<UserEmailQuery, UserEmailQueryVariables>) => useLazyQuery(UserEmailDocument, useHookOptions(options));
export const useUserEmailSuspenseQuery = (options?: useSuspenseQuery.Options<UserEmailQueryVariables>) => useSuspenseQuery(UserEmailDocument, useHookOptions(options));

export const GetUserInfoDocument = parse(`query getUserInfo {
  user {
    id
  }
}`, { noLocation: true }) as TypedDocumentNode<GetUserInfoQuery, GetUserInfoQueryVariables>;
/**
 * Reads only the id, so after another user query that selects it the cache can answer with no
 * request.
 */
export const useGetUserInfoQuery = (options?: useQuery.Options<GetUserInfoQuery, GetUserInfoQueryVariables>) => useQuery(GetUserInfoDocument, useHookOptions(options));
export const useGetUserInfoLazyQuery = (options?: useLazyQuery.Options<GetUserInfoQuery, GetUserInfoQueryVariables>) => useLazyQuery(GetUserInfoDocument, useHookOptions(options));
export const useGetUserInfoSuspenseQuery = (options?: useSuspenseQuery.Options<GetUserInfoQueryVariables>) => useSuspenseQuery(GetUserInfoDocument, useHookOptions(options));

/**
 * meta has no id of its own, so by Apollo's default it is stored inside the user, and a later
 * write replaces it whole unless a merge policy is configured. Keep this in mind when changing
 * which meta fields a query selects.
 */
export const UserFirstNameQueryDocument = parse(`query userFirstNameQuery {
  user {
    id
    meta {
      firstName
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<UserFirstNameQueryQuery, UserFirstNameQueryQueryVariables>;
export const useUserFirstNameQueryQuery = (options?: useQuery.Options<UserFirstNameQueryQuery, UserFirstNameQueryQueryVariables>) => useQuery(UserFirstNameQueryDocument, useHookOptions(options));
export const useUserFirstNameQueryLazyQuery = (options?: useLazyQuery.Options<UserFirstNameQueryQuery, UserFirstNameQueryQueryVariables>) => useLazyQuery(UserFirstNameQueryDocument, useHookOptions(options));
export const useUserFirstNameQuerySuspenseQuery = (options?: useSuspenseQuery.Options<UserFirstNameQueryQueryVariables>) => useSuspenseQuery(UserFirstNameQueryDocument, useHookOptions(options));

/**
 * Has the same selection as userFirstNameQuery under another operation name. The cache is keyed by
 * field and not by operation, so running one can satisfy the other; the separate names matter for
 * refetchQueries and request logs.
 */
export const PremiumTradingInfoCardDocument = parse(`query premiumTradingInfoCard {
  user {
    id
    meta {
      firstName
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<PremiumTradingInfoCardQuery, PremiumTradingInfoCardQueryVariables>;
export const usePremiumTradingInfoCardQuery = (options?: useQuery.Options<PremiumTradingInfoCardQuery, PremiumTradingInfoCardQueryVariables>) => useQuery(PremiumTradingInfoCardDocument, useHookOptions(options));
export const usePremiumTradingInfoCardLazyQuery = (options?: useLazyQuery.Options<PremiumTradingInfoCardQuery, PremiumTradingInfoCardQueryVariables>) => useLazyQuery(PremiumTradingInfoCardDocument, useHookOptions(options));
export const usePremiumTradingInfoCardSuspenseQuery = (options?: useSuspenseQuery.Options<PremiumTradingInfoCardQueryVariables>) => useSuspenseQuery(PremiumTradingInfoCardDocument, useHookOptions(options));

/**
 * clientSecret is also selected by getAuthenticatedUser and userQuery. All three select id as
 * well, so a new value fetched by one reaches the others through the cached user.
 */
export const UserClientSecretDocument = parse(`query userClientSecret {
  user {
    id
    clientSecret
  }
}`, { noLocation: true }) as TypedDocumentNode<UserClientSecretQuery, UserClientSecretQueryVariables>;
export const useUserClientSecretQuery = (options?: useQuery.Options<UserClientSecretQuery, UserClientSecretQueryVariables>) => useQuery(UserClientSecretDocument, useHookOptions(options));
export const useUserClientSecretLazyQuery = (options?: useLazyQuery.Options<UserClientSecretQuery, UserClientSecretQueryVariables>) => useLazyQuery(UserClientSecretDocument, useHookOptions(options));
export const useUserClientSecretSuspenseQuery = (options?: useSuspenseQuery.Options<UserClientSecretQueryVariables>) => useSuspenseQuery(UserClientSecretDocument, useHookOptions(options));

/**
 * Returns the flag alone, without the id, so the result doesn't say which user it belongs to.
 */
export const IsFraudWarningDismissedDocument = parse(`query isFraudWarningDismissed {
  user {
    isFraudWarningChecked
  }
}`, { noLocation: true }) as TypedDocumentNode<IsFraudWarningDismissedQuery, IsFraudWarningDismissedQueryVariables>;
/**
 * While loading, data?.user.isFraudWarningChecked is undefined and looks the same as unchecked in
 * a truthiness test. Check loading first, or the warning flashes up before the answer is in.
 */
export const useIsFraudWarningDismissedQuery = (options?: useQuery.Options<IsFraudWarningDismissedQuery, IsFraudWarningDismissedQueryVariables>) => useQuery(IsFraudWarningDismissedDocument, useHookOptions(options));
export const useIsFraudWarningDismissedLazyQuery = (options?: useLazyQuery.Options<IsFraudWarningDismissedQuery, IsFraudWarningDismissedQueryVariables>) => useLazyQuery(IsFraudWarningDismissedDocument, useHookOptions(options));
export const useIsFraudWarningDismissedSuspenseQuery = (options?: useSuspenseQuery.Options<IsFraudWarningDismissedQueryVariables>) => useSuspenseQuery(IsFraudWarningDismissedDocument, useHookOptions(options));

/**
 * Three root fields share one request, so the slowest of them decides when data arrives. limit,
 * offset and scope are literals, so callers can't page: with 37 matches, the query still asks for
 * two entries while total could say 37. FIAT is a bare enum value and would be rejected in quotes.
 */
export const GetHomeUserDocument = parse(`query getHomeUser {
  user {
    __typename
    id
    isVerified
    createdAt
    meta {
      firstName
      lastName
    }
    combinedAssets {
      balance {
        value
        valueString
        currency
        unit
      }
    }
  }
  portfolioAssets {
    combinedBalanceEur
  }
  getTransactions(limit: 2, offset: 0, scope: FIAT) {
    __typename
    transactions {
      id
      itemId
      domain
      area
      status
      primaryAmount {
        __typename
        valueString
        currency
        unit
      }
      secondaryAmount {
        __typename
        valueString
        currency
        unit
      }
      transactionTime
      transactionType
      updatedAt
      meta {
        recipientName
        senderName
        address
        txnCorvaneCategory
        giftType
      }
    }
    total
    currentCount
  }
}`, { noLocation: true }) as TypedDocumentNode<GetHomeUserQuery, GetHomeUserQueryVariables>;
/**
 * Under Apollo's default error policy, a GraphQL error in getTransactions alone leaves data
 * undefined for the whole query. Showing the balance while the list failed takes errorPolicy:
 * 'all' and null checks on each part.
 */
export const useGetHomeUserQuery = (options?: useQuery.Options<GetHomeUserQuery, GetHomeUserQueryVariables>) => useQuery(GetHomeUserDocument, useHookOptions(options));
export const useGetHomeUserLazyQuery = (options?: useLazyQuery.Options<GetHomeUserQuery, GetHomeUserQueryVariables>) => useLazyQuery(GetHomeUserDocument, useHookOptions(options));
/**
 * User, portfolio and transactions appear together because they are one request; revealing them
 * one by one would take separate documents.
 */
export const useGetHomeUserSuspenseQuery = (options?: useSuspenseQuery.Options<GetHomeUserQueryVariables>) => useSuspenseQuery(GetHomeUserDocument, useHookOptions(options));

export const DismissFraudWarningDocument = parse(`mutation dismissFraudWarning {
  dismissFraudWarning
}`, { noLocation: true }) as TypedDocumentNode<DismissFraudWarningMutation, DismissFraudWarningMutationVariables>;
/**
 * Returns only a boolean, so isFraudWarningChecked keeps its cached value. Refetch the query or
 * update the cache, or the warning can come back on the next mount.
 */
export const useDismissFraudWarningMutation = (options?: useMutation.Options<DismissFraudWarningMutation, DismissFraudWarningMutationVariables>) => useMutation(DismissFraudWarningDocument, useHookOptions(options));

export const GetCorvane3TermsAndConditionsDocument = parse(`query getCorvane3TermsAndConditions {
  user {
    corvane3TermsAndConditionsSignedAt
  }
}`, { noLocation: true }) as TypedDocumentNode<GetCorvane3TermsAndConditionsQuery, GetCorvane3TermsAndConditionsQueryVariables>;
/**
 * undefined means that the answer is still on its way, while null means that no date is recorded;
 * a prompt to sign should wait for the second.
 */
export const useGetCorvane3TermsAndConditionsQuery = (options?: useQuery.Options<GetCorvane3TermsAndConditionsQuery, GetCorvane3TermsAndConditionsQueryVariables>) => useQuery(GetCorvane3TermsAndConditionsDocument, useHookOptions(options));
export const useGetCorvane3TermsAndConditionsLazyQuery = (options?: useLazyQuery.Options<GetCorvane3TermsAndConditionsQuery, GetCorvane3TermsAndConditionsQueryVariables>) => useLazyQuery(GetCorvane3TermsAndConditionsDocument, useHookOptions(options));
/**
 * The component doesn't get past this call until data is there, so a null date is an answer and
 * can't be confused with loading.
 */
export const useGetCorvane3TermsAndConditionsSuspenseQuery = (options?: useSuspenseQuery.Options<GetCorvane3TermsAndConditionsQueryVariables>) => useSuspenseQuery(GetCorvane3TermsAndConditionsDocument, useHookOptions(options));

export const UpdateCorvaneTermsDocument = parse(`mutation updateCorvaneTerms {
  updateCorvaneTerms
}`, { noLocation: true }) as TypedDocumentNode<UpdateCorvaneTermsMutation, UpdateCorvaneTermsMutationVariables>;
/**
 * No timestamp comes back, so the recorded signing time is known only after
 * getCorvane3TermsAndConditions is fetched again.
 */
export const useUpdateCorvaneTermsMutation = (options?: useMutation.Options<UpdateCorvaneTermsMutation, UpdateCorvaneTermsMutationVariables>) => useMutation(UpdateCorvaneTermsDocument, useHookOptions(options));

export const UserTutorialsDocument = parse(`query userTutorials {
  userTutorials {
    wealthPortfolioItemsTutorial {
      lastSeenAt
      timesSeen
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<UserTutorialsQuery, UserTutorialsQueryVariables>;
/**
 * Cache-first applies by default, so timesSeen can be behind the server if it was raised after the
 * first fetch.
 */
export const useUserTutorialsQuery = (options?: useQuery.Options<UserTutorialsQuery, UserTutorialsQueryVariables>) => useQuery(UserTutorialsDocument, useHookOptions(options));
export const useUserTutorialsLazyQuery = (options?: useLazyQuery.Options<UserTutorialsQuery, UserTutorialsQueryVariables>) => useLazyQuery(UserTutorialsDocument, useHookOptions(options));
export const useUserTutorialsSuspenseQuery = (options?: useSuspenseQuery.Options<UserTutorialsQueryVariables>) => useSuspenseQuery(UserTutorialsDocument, useHookOptions(options));

/**
 * Selects the same fields as userTutorials, but neither object has an id, so the default cache
 * doesn't link this result to the query's. The caller can write the returned record into the
 * query's cache entry or refetch.
 */
export const UpdateUserTutorialsDocument = parse(`mutation updateUserTutorials {
  updateUserTutorials {
    wealthPortfolioItemsTutorial {
      timesSeen
      lastSeenAt
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<UpdateUserTutorialsMutation, UpdateUserTutorialsMutationVariables>;
/**
 * Takes no argument for a tutorial or a count, so repeated calls are identical requests. Guard it
 * when calling from an effect: React's StrictMode runs effects twice in development and would send
 * it twice.
 */
export const useUpdateUserTutorialsMutation = (options?: useMutation.Options<UpdateUserTutorialsMutation, UpdateUserTutorialsMutationVariables>) => useMutation(UpdateUserTutorialsDocument, useHookOptions(options));

/**
 * The text names the type Locale, so the variable must hold one of the schema's values. All the
 * display fields sit under data, beside variant and not below it.
 */
export const GetFlexibleInfoCardDocument = parse(`query getFlexibleInfoCard($locale: Locale!) {
  getFlexibleInfoCard(locale: $locale) {
    variant
    data {
      title
      body
      bodyWithLinks
      background
      illustration
      illustrationWidth
      illustrationHeight
      illustrationViewBox
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetFlexibleInfoCardQuery, GetFlexibleInfoCardQueryVariables>;
/**
 * The locale is part of the cache key, so switching language fetches another card, while switching
 * back can be served from the cache.
 */
export const useGetFlexibleInfoCardQuery = (options?: useQuery.Options<GetFlexibleInfoCardQuery, GetFlexibleInfoCardQueryVariables>) => useQuery(GetFlexibleInfoCardDocument, useHookOptions(options));
/**
 * execute takes the locale with its variables, so the card can be requested after the language is
 * known.
 */
export const useGetFlexibleInfoCardLazyQuery = (options?: useLazyQuery.Options<GetFlexibleInfoCardQuery, GetFlexibleInfoCardQueryVariables>) => useLazyQuery(GetFlexibleInfoCardDocument, useHookOptions(options));
/**
 * getFlexibleInfoCard can still be null after the wait, so the component needs a branch that shows
 * no card.
 */
export const useGetFlexibleInfoCardSuspenseQuery = (options?: useSuspenseQuery.Options<GetFlexibleInfoCardQueryVariables>) => useSuspenseQuery(GetFlexibleInfoCardDocument, useHookOptions(options));
