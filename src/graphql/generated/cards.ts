/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * Gives React components typed access to the card operations of a GraphQL API: two reads, plus
 * mutations that create, change, activate, report or burn a card and confirm a consent challenge.
 * Result and variables types meet in a document built by parse, and the hooks hand that document
 * to Apollo, which sends the caller's variables and returns data in the declared shape. Documents
 * are parsed once, on first import, and shared by the hooks. Only a cast ties the query text to
 * its types, so the two must change together, and a rerun of codegen rewrites both.
 */
export type GetStrigaCardsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The list itself can be null or absent but its entries cannot, so callers guard the array and can
 * then read cardId and strigaCardId without checks. This selection has linkedCurrency and
 * isCorvaneDesign but no limits, so a screen that shows limits has to load the card through
 * getStrigaCard.
 */
export type GetStrigaCardsQuery = { __typename?: 'Query', getStrigaCards?: Array<{ __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, isCorvaneDesign?: boolean | null, linkedCurrency?: string | null, address?: { __typename?: 'StrigaCardAddress', addressLine1?: string | null, city?: string | null, postalCode?: string | null, country?: string | null, dispatchMethod?: string | null, trackingNumber?: string | null } | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null }> | null };

export type GetStrigaCardQueryVariables = Types.Exact<{
  /**
   * The operation declares this as String!, so a request without it fails GraphQL validation
   * before any card is looked up. It is the cardId of a listed card, not the strigaCardId returned
   * beside it.
   */
  cardId: Types.Scalars['String']['input'];
}>;


/**
 * Compared with the list entry, this shape adds limits and drops linkedCurrency and
 * isCorvaneDesign, so neither can stand in for the other. The card, address, security and limits
 * can each be null, and so can the values inside the last three: a limits object whose
 * dailyPurchase is null is a valid result and differs from one whose dailyPurchase is 0.
 */
export type GetStrigaCardQuery = { __typename?: 'Query', getStrigaCard?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, address?: { __typename?: 'StrigaCardAddress', addressLine1?: string | null, city?: string | null, postalCode?: string | null, country?: string | null, dispatchMethod?: string | null, trackingNumber?: string | null } | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null, limits?: { __typename?: 'StrigaCardLimits', dailyOverallPurchase?: number | null, dailyPurchase?: number | null, dailyWithdrawal?: number | null, monthlyOverallPurchase?: number | null, monthlyPurchase?: number | null, monthlyWithdrawal?: number | null, transactionPurchase?: number | null, transactionWithdrawal?: number | null, weeklyOverallPurchase?: number | null, weeklyPurchase?: number | null, weeklyWithdrawal?: number | null } | null } | null };

export type CreateStrigaCardMutationVariables = Types.Exact<{
  /**
   * The fields travel as one nested object, so a caller passes variables as { input: { ... } } and
   * not the card fields at the top level.
   */
  input: Types.CreateStrigaCardInput;
}>;


/**
 * Neither address nor limits comes back from a create, so a detail view opened straight afterwards
 * has to fetch them with getStrigaCard, using the cardId returned here. createStrigaCard may be
 * null, so check it before reading that cardId.
 */
export type CreateStrigaCardMutation = { __typename?: 'Mutation', createStrigaCard?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, linkedCurrency?: string | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null } | null };

/**
 * The target and the change travel separately: cardId picks the card and input carries the new
 * limits, both required.
 */
export type UpdateStrigaCardLimitsMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
  input: Types.UpdateStrigaCardLimitsInput;
}>;


/**
 * Carries the same fields as StrigaCardFieldsFragment, limits included, so the figures shown after
 * a save can come from the response and not from what the user typed. linkedCurrency is not among
 * them; keep the value from the list query if the screen needs it.
 */
export type UpdateStrigaCardLimitsMutation = { __typename?: 'Mutation', updateStrigaCardLimits?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, address?: { __typename?: 'StrigaCardAddress', addressLine1?: string | null, city?: string | null, postalCode?: string | null, country?: string | null, dispatchMethod?: string | null, trackingNumber?: string | null } | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null, limits?: { __typename?: 'StrigaCardLimits', dailyOverallPurchase?: number | null, dailyPurchase?: number | null, dailyWithdrawal?: number | null, monthlyOverallPurchase?: number | null, monthlyPurchase?: number | null, monthlyWithdrawal?: number | null, transactionPurchase?: number | null, transactionWithdrawal?: number | null, weeklyOverallPurchase?: number | null, weeklyPurchase?: number | null, weeklyWithdrawal?: number | null } | null } | null };

export type UpdateStrigaCardSecurityMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
  input: Types.UpdateStrigaCardSecurityInput;
}>;


/**
 * Matches the limits update field for field but sits under the key updateStrigaCardSecurity. The
 * four switches in security are nullable booleans, so null (no value given) and false (switched
 * off) need separate handling wherever the difference matters.
 */
export type UpdateStrigaCardSecurityMutation = { __typename?: 'Mutation', updateStrigaCardSecurity?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, address?: { __typename?: 'StrigaCardAddress', addressLine1?: string | null, city?: string | null, postalCode?: string | null, country?: string | null, dispatchMethod?: string | null, trackingNumber?: string | null } | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null, limits?: { __typename?: 'StrigaCardLimits', dailyOverallPurchase?: number | null, dailyPurchase?: number | null, dailyWithdrawal?: number | null, monthlyOverallPurchase?: number | null, monthlyPurchase?: number | null, monthlyWithdrawal?: number | null, transactionPurchase?: number | null, transactionWithdrawal?: number | null, weeklyOverallPurchase?: number | null, weeklyPurchase?: number | null, weeklyWithdrawal?: number | null } | null } | null };

export type Update3DSecureMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
  /**
   * Typed as a free string, not a boolean or an input object, so the compiler accepts any text
   * here and it is the server that decides whether a value is valid.
   */
  threeDSecure: Types.Scalars['String']['input'];
}>;


/**
 * The result is a bare boolean with no card attached, so nothing in it can refresh a displayed
 * card. A plain truthiness test treats false and null alike; compare explicitly if the two must be
 * told apart.
 */
export type Update3DSecureMutation = { __typename?: 'Mutation', update3DSecure?: boolean | null };

export type ReLinkCurrencyStrigaCardMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
  /**
   * Any string compiles here, since the variable is a plain String and not an enum of currencies.
   */
  currency: Types.Scalars['String']['input'];
}>;


/**
 * linkedCurrency is part of this result, so the new link can be read from the response. The
 * single-card query does not select that field, and refetching it alone would not show the change.
 */
export type ReLinkCurrencyStrigaCardMutation = { __typename?: 'Mutation', reLinkCurrencyStrigaCard?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, linkedCurrency?: string | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null } | null };

/**
 * Only the card is identified; the request does not say whether blocking or unblocking is wanted.
 * A caller therefore cannot assume the outcome and has to read status from the result.
 */
export type BlockUnblockStrigaCardMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
}>;


export type BlockUnblockStrigaCardMutation = { __typename?: 'Mutation', blockUnblockStrigaCard?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, linkedCurrency?: string | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null } | null };

export type ActivateStrigaCardMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
  /**
   * Being a string, the code keeps leading zeros: "0042" is sent as "0042", where a number would
   * go out as 42.
   */
  activationCode: Types.Scalars['String']['input'];
}>;


/**
 * status is nullable like most of the card's fields, so a non-null activateStrigaCard does not by
 * itself prove that a status came back.
 */
export type ActivateStrigaCardMutation = { __typename?: 'Mutation', activateStrigaCard?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, linkedCurrency?: string | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null } | null };

export type ReportMissingCardMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
}>;


/**
 * The result key is reportMissingStrigaCard, although the operation and these types are named
 * ReportMissingCard. Reading data.reportMissingCard would not compile.
 */
export type ReportMissingCardMutation = { __typename?: 'Mutation', reportMissingStrigaCard?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, linkedCurrency?: string | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null } | null };

export type BurnStrigaCardMutationVariables = Types.Exact<{
  cardId: Types.Scalars['String']['input'];
}>;


/**
 * A burn still returns card data, so the caller can show the resulting status. The response says
 * nothing about the list, which has to be refreshed separately.
 */
export type BurnStrigaCardMutation = { __typename?: 'Mutation', burnStrigaCard?: { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, linkedCurrency?: string | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null } | null };

export type ConfirmConsentMutationVariables = Types.Exact<{
  /**
   * Identifies the challenge that verificationCode answers. Both are required, so the challenge
   * must already exist before this mutation is called.
   */
  challengeId: Types.Scalars['String']['input'];
  verificationCode: Types.Scalars['String']['input'];
}>;


/**
 * The token can be missing at two levels: confirmConsent may be null, or it may be an object whose
 * cardAuthToken is null. Check the token itself before using it, since a returned object is no
 * proof of one.
 */
export type ConfirmConsentMutation = { __typename?: 'Mutation', confirmConsent?: { __typename?: 'CardConsent', cardAuthToken?: string | null } | null };

/**
 * Covers the selection shared by the single-card query and the limits and security updates, so a
 * component typed against it accepts the card from any of those three. List entries do not fit its
 * data needs, as they are fetched without limits.
 */
export type StrigaCardFieldsFragment = { __typename?: 'StrigaCard', cardId: string, nameOnCard?: string | null, strigaCardId: string, type?: string | null, maskedCardNumber?: string | null, expiryData?: string | null, status?: string | null, address?: { __typename?: 'StrigaCardAddress', addressLine1?: string | null, city?: string | null, postalCode?: string | null, country?: string | null, dispatchMethod?: string | null, trackingNumber?: string | null } | null, security?: { __typename?: 'StrigaCardSecurity', contactlessEnabled?: boolean | null, withdrawalEnabled?: boolean | null, internetPurchaseEnabled?: boolean | null, overallLimitsEnabled?: boolean | null } | null, limits?: { __typename?: 'StrigaCardLimits', dailyOverallPurchase?: number | null, dailyPurchase?: number | null, dailyWithdrawal?: number | null, monthlyOverallPurchase?: number | null, monthlyPurchase?: number | null, monthlyWithdrawal?: number | null, transactionPurchase?: number | null, transactionWithdrawal?: number | null, weeklyOverallPurchase?: number | null, weeklyPurchase?: number | null, weeklyWithdrawal?: number | null } | null };

/**
 * A syntax error in the text makes parse throw during import, which would break every module that
 * imports this one, not just the hook concerned. noLocation leaves source positions out of the
 * syntax tree, so the nodes carry no loc. The cast is not checked against the text: a field
 * removed here but kept in GetStrigaCardsQuery would still compile and be undefined at run time.
 */
export const GetStrigaCardsDocument = parse(`query getStrigaCards {
  getStrigaCards {
    cardId
    nameOnCard
    strigaCardId
    type
    maskedCardNumber
    expiryData
    status
    isCorvaneDesign
    address {
      addressLine1
      city
      postalCode
      country
      dispatchMethod
      trackingNumber
    }
    security {
      contactlessEnabled
      withdrawalEnabled
      internetPurchaseEnabled
      overallLimitsEnabled
    }
    linkedCurrency
  }
}`, { noLocation: true }) as TypedDocumentNode<GetStrigaCardsQuery, GetStrigaCardsQueryVariables>;
/**
 * Fetches on mount and rerenders as loading, data and error change. Caller options go through
 * useHookOptions first, even when undefined; because that is called as a hook, this wrapper must
 * itself be called unconditionally at the top of a component or another hook.
 */
export const useGetStrigaCardsQuery = (options?: useQuery.Options<GetStrigaCardsQuery, GetStrigaCardsQueryVariables>) => useQuery(GetStrigaCardsDocument, useHookOptions(options));
/**
 * Sends nothing on render. It returns a tuple whose first item is the function that starts the
 * query, which suits loading the list from an event such as a button press.
 */
export const useGetStrigaCardsLazyQuery = (options?: useLazyQuery.Options<GetStrigaCardsQuery, GetStrigaCardsQueryVariables>) => useLazyQuery(GetStrigaCardsDocument, useHookOptions(options));
/**
 * Suspends the component while the list loads, so it needs a Suspense boundary above it; with
 * Apollo's default error policy a failure is thrown to the nearest error boundary. Its Options
 * type takes only the variables type, since the data type is inferred from the document.
 */
export const useGetStrigaCardsSuspenseQuery = (options?: useSuspenseQuery.Options<GetStrigaCardsQueryVariables>) => useSuspenseQuery(GetStrigaCardsDocument, useHookOptions(options));

/**
 * The fragment is written out in this text because a document sent to the server must define each
 * fragment it spreads, and plain parse does not look up fragments elsewhere. The same fragment
 * text also appears in the two update documents and in StrigaCardFieldsFragmentDoc, so a changed
 * field has to change in all four.
 */
export const GetStrigaCardDocument = parse(`query getStrigaCard($cardId: String!) {
  getStrigaCard(cardId: $cardId) {
    ...StrigaCardFields
  }
}
fragment StrigaCardFields on StrigaCard {
  cardId
  nameOnCard
  strigaCardId
  type
  maskedCardNumber
  expiryData
  status
  address {
    addressLine1
    city
    postalCode
    country
    dispatchMethod
    trackingNumber
  }
  security {
    contactlessEnabled
    withdrawalEnabled
    internetPurchaseEnabled
    overallLimitsEnabled
  }
  limits {
    dailyOverallPurchase
    dailyPurchase
    dailyWithdrawal
    monthlyOverallPurchase
    monthlyPurchase
    monthlyWithdrawal
    transactionPurchase
    transactionWithdrawal
    weeklyOverallPurchase
    weeklyPurchase
    weeklyWithdrawal
  }
}`, { noLocation: true }) as TypedDocumentNode<GetStrigaCardQuery, GetStrigaCardQueryVariables>;
/**
 * cardId goes in options.variables. Where it is not known yet, pass skip: true until it is,
 * because the hook otherwise queries on the first render.
 */
export const useGetStrigaCardQuery = (options?: useQuery.Options<GetStrigaCardQuery, GetStrigaCardQueryVariables>) => useQuery(GetStrigaCardDocument, useHookOptions(options));
/**
 * Fits a card chosen after render, since cardId can be supplied when the returned function is
 * called.
 */
export const useGetStrigaCardLazyQuery = (options?: useLazyQuery.Options<GetStrigaCardQuery, GetStrigaCardQueryVariables>) => useLazyQuery(GetStrigaCardDocument, useHookOptions(options));
/**
 * The component suspends on its first render, so cardId has to be known by then; render it only
 * once a card has been selected.
 */
export const useGetStrigaCardSuspenseQuery = (options?: useSuspenseQuery.Options<GetStrigaCardQueryVariables>) => useSuspenseQuery(GetStrigaCardDocument, useHookOptions(options));

/**
 * Selects cardId and strigaCardId but no id. Apollo's InMemoryCache builds its default key from
 * __typename plus id or _id, so this result merges with a cached card only if the cache is
 * configured with another key for StrigaCard.
 */
export const CreateStrigaCardDocument = parse(`mutation createStrigaCard($input: CreateStrigaCardInput!) {
  createStrigaCard(input: $input) {
    cardId
    nameOnCard
    strigaCardId
    type
    maskedCardNumber
    expiryData
    status
    security {
      contactlessEnabled
      withdrawalEnabled
      internetPurchaseEnabled
      overallLimitsEnabled
    }
    linkedCurrency
  }
}`, { noLocation: true }) as TypedDocumentNode<CreateStrigaCardMutation, CreateStrigaCardMutationVariables>;
/**
 * Nothing is sent until the returned mutate function is called. Apollo does not add a new card to
 * an already cached getStrigaCards list, so pass refetchQueries or an update function if the list
 * must show it.
 */
export const useCreateStrigaCardMutation = (options?: useMutation.Options<CreateStrigaCardMutation, CreateStrigaCardMutationVariables>) => useMutation(CreateStrigaCardDocument, useHookOptions(options));

/**
 * $input uses the schema's type name, UpdateStrigaCardLimitsInput, and must match it exactly,
 * because the server checks variable types by name.
 */
export const UpdateStrigaCardLimitsDocument = parse(`mutation updateStrigaCardLimits($cardId: String!, $input: UpdateStrigaCardLimitsInput!) {
  updateStrigaCardLimits(cardId: $cardId, input: $input) {
    ...StrigaCardFields
  }
}
fragment StrigaCardFields on StrigaCard {
  cardId
  nameOnCard
  strigaCardId
  type
  maskedCardNumber
  expiryData
  status
  address {
    addressLine1
    city
    postalCode
    country
    dispatchMethod
    trackingNumber
  }
  security {
    contactlessEnabled
    withdrawalEnabled
    internetPurchaseEnabled
    overallLimitsEnabled
  }
  limits {
    dailyOverallPurchase
    dailyPurchase
    dailyWithdrawal
    monthlyOverallPurchase
    monthlyPurchase
    monthlyWithdrawal
    transactionPurchase
    transactionWithdrawal
    weeklyOverallPurchase
    weeklyPurchase
    weeklyWithdrawal
  }
}`, { noLocation: true }) as TypedDocumentNode<UpdateStrigaCardLimitsMutation, UpdateStrigaCardLimitsMutationVariables>;
/**
 * Variables may be given here or when calling mutate. Those given to mutate win where both set the
 * same key, so a fixed cardId can go in the options and the changing input in the call.
 */
export const useUpdateStrigaCardLimitsMutation = (options?: useMutation.Options<UpdateStrigaCardLimitsMutation, UpdateStrigaCardLimitsMutationVariables>) => useMutation(UpdateStrigaCardLimitsDocument, useHookOptions(options));

/**
 * Asks for the whole card and not just security, so a screen holding a StrigaCardFieldsFragment
 * can replace its copy with the result in one step.
 */
export const UpdateStrigaCardSecurityDocument = parse(`mutation updateStrigaCardSecurity($cardId: String!, $input: UpdateStrigaCardSecurityInput!) {
  updateStrigaCardSecurity(cardId: $cardId, input: $input) {
    ...StrigaCardFields
  }
}
fragment StrigaCardFields on StrigaCard {
  cardId
  nameOnCard
  strigaCardId
  type
  maskedCardNumber
  expiryData
  status
  address {
    addressLine1
    city
    postalCode
    country
    dispatchMethod
    trackingNumber
  }
  security {
    contactlessEnabled
    withdrawalEnabled
    internetPurchaseEnabled
    overallLimitsEnabled
  }
  limits {
    dailyOverallPurchase
    dailyPurchase
    dailyWithdrawal
    monthlyOverallPurchase
    monthlyPurchase
    monthlyWithdrawal
    transactionPurchase
    transactionWithdrawal
    weeklyOverallPurchase
    weeklyPurchase
    weeklyWithdrawal
  }
}`, { noLocation: true }) as TypedDocumentNode<UpdateStrigaCardSecurityMutation, UpdateStrigaCardSecurityMutationVariables>;
export const useUpdateStrigaCardSecurityMutation = (options?: useMutation.Options<UpdateStrigaCardSecurityMutation, UpdateStrigaCardSecurityMutationVariables>) => useMutation(UpdateStrigaCardSecurityDocument, useHookOptions(options));

/**
 * There are no braces after the field because it returns a scalar; GraphQL rejects a selection set
 * on a Boolean.
 */
export const Update3DSecureDocument = parse(`mutation update3DSecure($cardId: String!, $threeDSecure: String!) {
  update3DSecure(cardId: $cardId, threeDSecure: $threeDSecure)
}`, { noLocation: true }) as TypedDocumentNode<Update3DSecureMutation, Update3DSecureMutationVariables>;
/**
 * None of the card selections here includes a 3-D Secure field, so refetching a card does not
 * reveal the new setting; the caller has to keep the value it sent.
 */
export const useUpdate3DSecureMutation = (options?: useMutation.Options<Update3DSecureMutation, Update3DSecureMutationVariables>) => useMutation(Update3DSecureDocument, useHookOptions(options));

/**
 * Both arguments are plain strings, so swapping them would still type-check; the names in the
 * variables object are what keep them apart.
 */
export const ReLinkCurrencyStrigaCardDocument = parse(`mutation reLinkCurrencyStrigaCard($cardId: String!, $currency: String!) {
  reLinkCurrencyStrigaCard(cardId: $cardId, currency: $currency) {
    cardId
    nameOnCard
    strigaCardId
    type
    maskedCardNumber
    expiryData
    status
    security {
      contactlessEnabled
      withdrawalEnabled
      internetPurchaseEnabled
      overallLimitsEnabled
    }
    linkedCurrency
  }
}`, { noLocation: true }) as TypedDocumentNode<ReLinkCurrencyStrigaCardMutation, ReLinkCurrencyStrigaCardMutationVariables>;
/**
 * To refresh a list after relinking, refetchQueries can name the operation as 'getStrigaCards'.
 * Apollo matches the name in the query text, with its lower-case g, and not the name of the
 * document constant.
 */
export const useReLinkCurrencyStrigaCardMutation = (options?: useMutation.Options<ReLinkCurrencyStrigaCardMutation, ReLinkCurrencyStrigaCardMutationVariables>) => useMutation(ReLinkCurrencyStrigaCardDocument, useHookOptions(options));

/**
 * status is the field that reports the outcome here, so removing it from the selection would leave
 * a caller unable to tell which way the card went.
 */
export const BlockUnblockStrigaCardDocument = parse(`mutation blockUnblockStrigaCard($cardId: String!) {
  blockUnblockStrigaCard(cardId: $cardId) {
    cardId
    nameOnCard
    strigaCardId
    type
    maskedCardNumber
    expiryData
    status
    security {
      contactlessEnabled
      withdrawalEnabled
      internetPurchaseEnabled
      overallLimitsEnabled
    }
    linkedCurrency
  }
}`, { noLocation: true }) as TypedDocumentNode<BlockUnblockStrigaCardMutation, BlockUnblockStrigaCardMutationVariables>;
/**
 * Keep the trigger disabled while loading is true: a second press sends a second request, and
 * neither request states the wanted end state.
 */
export const useBlockUnblockStrigaCardMutation = (options?: useMutation.Options<BlockUnblockStrigaCardMutation, BlockUnblockStrigaCardMutationVariables>) => useMutation(BlockUnblockStrigaCardDocument, useHookOptions(options));

export const ActivateStrigaCardDocument = parse(`mutation activateStrigaCard($cardId: String!, $activationCode: String!) {
  activateStrigaCard(cardId: $cardId, activationCode: $activationCode) {
    cardId
    nameOnCard
    strigaCardId
    type
    maskedCardNumber
    expiryData
    status
    security {
      contactlessEnabled
      withdrawalEnabled
      internetPurchaseEnabled
      overallLimitsEnabled
    }
    linkedCurrency
  }
}`, { noLocation: true }) as TypedDocumentNode<ActivateStrigaCardMutation, ActivateStrigaCardMutationVariables>;
/**
 * The code usually comes from a form, so it is simplest to pass it to mutate on submit and not
 * through the hook options, which are set on render.
 */
export const useActivateStrigaCardMutation = (options?: useMutation.Options<ActivateStrigaCardMutation, ActivateStrigaCardMutationVariables>) => useMutation(ActivateStrigaCardDocument, useHookOptions(options));

/**
 * The operation name reportMissingCard is what refetching and logging see; the field
 * reportMissingStrigaCard is what the server resolves and what keys the data.
 */
export const ReportMissingCardDocument = parse(`mutation reportMissingCard($cardId: String!) {
  reportMissingStrigaCard(cardId: $cardId) {
    cardId
    nameOnCard
    strigaCardId
    type
    maskedCardNumber
    expiryData
    status
    security {
      contactlessEnabled
      withdrawalEnabled
      internetPurchaseEnabled
      overallLimitsEnabled
    }
    linkedCurrency
  }
}`, { noLocation: true }) as TypedDocumentNode<ReportMissingCardMutation, ReportMissingCardMutationVariables>;
export const useReportMissingCardMutation = (options?: useMutation.Options<ReportMissingCardMutation, ReportMissingCardMutationVariables>) => useMutation(ReportMissingCardDocument, useHookOptions(options));

export const BurnStrigaCardDocument = parse(`mutation burnStrigaCard($cardId: String!) {
  burnStrigaCard(cardId: $cardId) {
    cardId
    nameOnCard
    strigaCardId
    type
    maskedCardNumber
    expiryData
    status
    security {
      contactlessEnabled
      withdrawalEnabled
      internetPurchaseEnabled
      overallLimitsEnabled
    }
    linkedCurrency
  }
}`, { noLocation: true }) as TypedDocumentNode<BurnStrigaCardMutation, BurnStrigaCardMutationVariables>;
/**
 * A cached getStrigaCards result keeps its entry for this card until it is refetched or edited,
 * since Apollo does not drop list items after a mutation.
 */
export const useBurnStrigaCardMutation = (options?: useMutation.Options<BurnStrigaCardMutation, BurnStrigaCardMutationVariables>) => useMutation(BurnStrigaCardDocument, useHookOptions(options));

/**
 * Asks only for the token, so the response holds nothing that would update a cached card.
 */
export const ConfirmConsentDocument = parse(`mutation confirmConsent($challengeId: String!, $verificationCode: String!) {
  confirmConsent(challengeId: $challengeId, verificationCode: $verificationCode) {
    cardAuthToken
  }
}`, { noLocation: true }) as TypedDocumentNode<ConfirmConsentMutation, ConfirmConsentMutationVariables>;
/**
 * The token is delivered in the mutation result, through the promise from mutate or through data,
 * so the code that needs it must read it from there.
 */
export const useConfirmConsentMutation = (options?: useMutation.Options<ConfirmConsentMutation, ConfirmConsentMutationVariables>) => useMutation(ConfirmConsentDocument, useHookOptions(options));

/**
 * Holds a fragment and no operation, so it cannot be passed to useQuery or useMutation. It serves
 * cache calls such as readFragment or useFragment, which need a fragment document and a reference
 * to a cached card. The Record<string, never> type states that it takes no variables.
 */
export const StrigaCardFieldsFragmentDoc = parse(`fragment StrigaCardFields on StrigaCard {
  cardId
  nameOnCard
  strigaCardId
  type
  maskedCardNumber
  expiryData
  status
  address {
    addressLine1
    city
    postalCode
    country
    dispatchMethod
    trackingNumber
  }
  security {
    contactlessEnabled
    withdrawalEnabled
    internetPurchaseEnabled
    overallLimitsEnabled
  }
  limits {
    dailyOverallPurchase
    dailyPurchase
    dailyWithdrawal
    monthlyOverallPurchase
    monthlyPurchase
    monthlyWithdrawal
    transactionPurchase
    transactionWithdrawal
    weeklyOverallPurchase
    weeklyPurchase
    weeklyWithdrawal
  }
}`, { noLocation: true }) as TypedDocumentNode<StrigaCardFieldsFragment, Record<string, never>>;
