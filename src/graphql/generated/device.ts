/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * These types vanish at compile time, and `Types` is a type-only import, so nothing here checks a
 * token or platform while the program runs. The server does it: the document declares both
 * variables non-null, so a missing or null one is rejected before the mutation's resolver runs.
 */
export type AddPushNotificationsTokenMutationVariables = Types.Exact<{
  token: Types.Scalars['String']['input'];
  /**
   * Adding a token needs the platform as well, while removal below names the token by its text
   * alone.
   */
  platform: Types.Platform;
}>;


/**
 * Callers have three outcomes to tell apart: `true`, `false`, and no answer, which is `null` or
 * absent. GraphQL puts `null` in a nullable field whose resolver failed and reports the cause
 * among the errors, so a plain falsy test mixes a refusal with a failure. The other mutations here
 * return the same nullable boolean.
 */
export type AddPushNotificationsTokenMutation = { __typename?: 'Mutation', addPushNotificationsToken?: boolean | null };

export type RemovePushNotificationsTokenMutationVariables = Types.Exact<{
  token: Types.Scalars['String']['input'];
}>;


export type RemovePushNotificationsTokenMutation = { __typename?: 'Mutation', removePushNotificationsToken?: boolean | null };

export type RetrieveTavoDeviceByDeviceIdQueryVariables = Types.Exact<{
  deviceId: Types.Scalars['String']['input'];
}>;


/**
 * Null can occur at two levels: the device itself, or the key of a device that was found.
 * `data?.retrieveTavoDeviceByDeviceId?.publicKey` folds both into one empty answer, so code that
 * must tell them apart has to look at the outer object first.
 */
export type RetrieveTavoDeviceByDeviceIdQuery = { __typename?: 'Query', retrieveTavoDeviceByDeviceId?: { __typename?: 'Device', publicKey?: string | null } | null };

/**
 * Pairing nests its values, as in `{ pairingData: { deviceId, publicKey } }`, whereas unpairing
 * takes a bare `{ deviceId }`.
 */
export type PairDeviceMutationVariables = Types.Exact<{
  pairingData: Types.CreateDevicePairInput;
}>;


export type PairDeviceMutation = { __typename?: 'Mutation', pairDevice?: boolean | null };

export type UnpairDeviceMutationVariables = Types.Exact<{
  deviceId: Types.Scalars['String']['input'];
}>;


export type UnpairDeviceMutation = { __typename?: 'Mutation', unpairDevice?: boolean | null };

/**
 * An index signature of `never` stands for "no variables": `{}` fits, but an object with any
 * property fails to compile, because no value can be assigned to `never`.
 */
export type FeatureFlagsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Apart from the first two, which use `FeatureStatus`, the flags are text and not booleans, even
 * those whose names end in `_ON` or `_ENABLED`. A non-empty string is truthy, so a flag holding
 * "off" would pass `if (flags.MPC_WALLET_ENABLED)`; compare with the expected text instead. Each
 * flag may also be null or absent, which needs its own default.
 */
export type FeatureFlagsQuery = { __typename?: 'Query', featureFlags?: { __typename?: 'FeatureFlags', ethCreateWallet?: Types.FeatureStatus | null, ethSendTransaction?: Types.FeatureStatus | null, ACCOUNT_HOME_LAYOUT_TYPE?: string | null, INFOCARDS_ARE_ON?: string | null, TEST?: string | null, ZERO_DATA_LAYOUT_TYPE?: string | null, USER_LOCATION_REVERSE_GEOCODING?: string | null, MAX_BUTTON_BUY_CRYPTO?: string | null, MORE_PROMINENT_BUY_CTA_IS_ON?: string | null, CTA_IMPROVEMENT_V3?: string | null, TX_REBROADCAST_FEATURE_ENABLED?: string | null, DOWNLOAD_TRANSACTIONS?: string | null, BF_NO_FEE_PROMO?: string | null, CAROUSEL_ALTERNATIVES?: string | null, MILESTONE_SCREEN?: string | null, LEARN_ARTICLE_DEEPLINK_CTA?: string | null, TAVR_SPLIT_ON?: string | null, PRICE_ALERTS_MODAL_ON?: string | null, TAVR_BTC_SUPPLY?: string | null, PREMIUM_USER_INFOCARD?: string | null, PRICEALERTS_ENABLED?: string | null, PUSH_NOTIFS_ENABLED?: string | null, STRIGA_CARD_COMING_SOON?: string | null, STRIGA_SKIP_EMAIL_VERIFY?: string | null, IS_SPECIAL_GERMAN?: string | null, STRIGA_FEES_UPDATED?: string | null, STRIGA_FREE_CARD_CREATION?: string | null, STRIGA_TIERED_KYC_ENABLED?: string | null, STRIGA_USER_RECOVERY_ENABLED?: string | null, SAVINGS_PLAN_2024?: string | null, STRIGA_PHYSICAL_CARD_CREATION?: string | null, LEGACY_VAULT_ENABLED?: string | null, STRIGA_ANONYMOUS_CARD_ENABLED?: string | null, MPC_WALLET_ENABLED?: string | null } | null };

/**
 * Nothing in these variables says whose flag is wanted; the caller supplies the flag's name only.
 * The `UnAuth` variant below carries an explicit `splitIoId` for that.
 */
export type FeatureFlagAuthQueryVariables = Types.Exact<{
  flagName: Types.Scalars['String']['input'];
}>;


/**
 * The flag's value comes back directly as text, without a wrapping object, so
 * `data.featureFlagAuth` is already the value to compare.
 */
export type FeatureFlagAuthQuery = { __typename?: 'Query', featureFlagAuth?: string | null };

export type FeatureFlagUnAuthQueryVariables = Types.Exact<{
  splitIoId: Types.Scalars['String']['input'];
  flagName: Types.Scalars['String']['input'];
}>;


/**
 * This has the same plain text result as the query without `splitIoId`, so code that reads a flag
 * can treat both alike once it has picked the field by name.
 */
export type FeatureFlagUnAuthQuery = { __typename?: 'Query', featureFlagUnAuth?: string | null };

export type FeatureFlagsUnAuthQueryVariables = Types.Exact<{
  splitIoId: Types.Scalars['String']['input'];
}>;


export type FeatureFlagsUnAuthQuery = { __typename?: 'Query', featureFlagsUnAuth?: { __typename?: 'FeatureFlagsUnAuth', NEW_ONBOARDING_FLOW?: string | null, IOS_SIGNUP_EMAIL_FIRST?: string | null } | null };

export type FeatureFlagWithConfigQueryVariables = Types.Exact<{
  flagName: Types.Scalars['String']['input'];
}>;


/**
 * `config` is typed as plain text, unlike the `JSON` scalar, which is an object. It can be null
 * while `treatment` is set, so reading one must not depend on the other being there.
 */
export type FeatureFlagWithConfigQuery = { __typename?: 'Query', featureFlagWithConfig?: { __typename?: 'FeatureFlagWithConfig', treatment?: string | null, config?: string | null } | null };

export type SendUnAuthEventMutationVariables = Types.Exact<{
  id: Types.Scalars['String']['input'];
  eventName: Types.Scalars['String']['input'];
  /**
   * Optional and nullable, matching `Float` without `!` in the document. A `NaN` or infinite
   * number does not survive the trip, since JSON has no such values and `JSON.stringify` writes
   * them as null.
   */
  value?: Types.InputMaybe<Types.Scalars['Float']['input']>;
  /**
   * The `JSON` scalar is typed as `Record<string, unknown>`, so the compiler wants an object at
   * the top level and refuses a bare string or number. Functions and `undefined` members inside it
   * are dropped when the request is serialised.
   */
  extraProperties?: Types.InputMaybe<Types.Scalars['JSON']['input']>;
}>;


export type SendUnAuthEventMutation = { __typename?: 'Mutation', sendUnAuthEvent?: boolean | null };

/**
 * This differs from the event above only in lacking `id`. An object variable that still carries an
 * `id` can slip past TypeScript, which reports surplus properties just on fresh object literals.
 */
export type SendAuthEventMutationVariables = Types.Exact<{
  eventName: Types.Scalars['String']['input'];
  value?: Types.InputMaybe<Types.Scalars['Float']['input']>;
  extraProperties?: Types.InputMaybe<Types.Scalars['JSON']['input']>;
}>;


export type SendAuthEventMutation = { __typename?: 'Mutation', sendAuthEvent?: boolean | null };

export type GetUserPushNotificationsConfigMapQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * `user` is not nullable, so when it cannot be resolved GraphQL passes the null upwards and the
 * whole `data` becomes null. The settings map below it is nullable, and a user without one is a
 * valid result.
 */
export type GetUserPushNotificationsConfigMapQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, pushNotificationsConfigMap?: { __typename?: 'PushNotificationsConfigMap', transaction?: boolean | null, cardTransaction?: boolean | null, tradingLimit?: boolean | null, globalBtcPriceAlert?: boolean | null, globalEthPriceAlert?: boolean | null, userPriceAlerts?: boolean | null } | null } };

export type UserNotificationsConfigMapQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The push settings here include `marketing` but not `cardTransaction`, while the narrower query
 * above has it the other way round. The two results are therefore not interchangeable, and a
 * screen that shows both settings cannot be fed from one of them alone.
 */
export type UserNotificationsConfigMapQuery = { __typename?: 'Query', user: { __typename?: 'User', id: string, emailNotificationsConfigMap?: { __typename?: 'EmailNotificationsConfigMap', transaction?: boolean | null, marketing?: boolean | null } | null, pushNotificationsConfigMap?: { __typename?: 'PushNotificationsConfigMap', transaction?: boolean | null, marketing?: boolean | null, tradingLimit?: boolean | null, globalBtcPriceAlert?: boolean | null, globalEthPriceAlert?: boolean | null, userPriceAlerts?: boolean | null } | null } };

export type UpdateDisabledNotificationsMutationVariables = Types.Exact<{
  updateNotificationsInput: Types.UpdateDisabledNotificationsInput;
}>;


export type UpdateDisabledNotificationsMutation = { __typename?: 'Mutation', updateDisabledNotifications?: boolean | null };

export type GetSentTransactionsCountQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The count sits one level down, under a field with nearly the same name as its parent. Zero is a
 * real count, so test for null instead of truthiness: `if (count)` would treat "none sent" and "no
 * answer" alike.
 */
export type GetSentTransactionsCountQuery = { __typename?: 'Query', getSentTransactionsCount?: { __typename?: 'SentTransactionsCount', sentTransactionsCount?: number | null } | null };

/**
 * The text is parsed once, when the module loads, so a syntax error would surface on import and
 * not at the first request. `noLocation` leaves the source positions out of the tree. The cast
 * ties the tree to its types without comparing them: a change to the query text alone would leave
 * the types stale with no compile error, so change the schema operation and run codegen again.
 */
export const AddPushNotificationsTokenDocument = parse(`mutation addPushNotificationsToken($token: String!, $platform: Platform!) {
  addPushNotificationsToken(token: $token, platform: $platform)
}`, { noLocation: true }) as TypedDocumentNode<AddPushNotificationsTokenMutation, AddPushNotificationsTokenMutationVariables>;
/**
 * Rendering sends nothing; the request goes out when the caller invokes the function that
 * `useMutation` returns first in its tuple. Options pass through `useHookOptions`, as in every
 * hook here, so a change to that helper reaches all of these operations. It is called
 * unconditionally, which keeps the order of hooks stable between renders.
 */
export const useAddPushNotificationsTokenMutation = (options?: useMutation.Options<AddPushNotificationsTokenMutation, AddPushNotificationsTokenMutationVariables>) => useMutation(AddPushNotificationsTokenDocument, useHookOptions(options));

export const RemovePushNotificationsTokenDocument = parse(`mutation removePushNotificationsToken($token: String!) {
  removePushNotificationsToken(token: $token)
}`, { noLocation: true }) as TypedDocumentNode<RemovePushNotificationsTokenMutation, RemovePushNotificationsTokenMutationVariables>;
export const useRemovePushNotificationsTokenMutation = (options?: useMutation.Options<RemovePushNotificationsTokenMutation, RemovePushNotificationsTokenMutationVariables>) => useMutation(RemovePushNotificationsTokenDocument, useHookOptions(options));

/**
 * The selection asks for the key and no identifier. With Apollo's default cache rules such an
 * object is not stored as an entity of its own but under the query field and its arguments, so
 * each `deviceId` has a separate entry.
 */
export const RetrieveTavoDeviceByDeviceIdDocument = parse(`query retrieveTavoDeviceByDeviceId($deviceId: String!) {
  retrieveTavoDeviceByDeviceId(deviceId: $deviceId) {
    publicKey
  }
}`, { noLocation: true }) as TypedDocumentNode<RetrieveTavoDeviceByDeviceIdQuery, RetrieveTavoDeviceByDeviceIdQueryVariables>;
/**
 * The request starts when the component renders. `options` may be left out as far as this
 * signature goes, yet the document requires `deviceId`, so callers must pass `variables: {
 * deviceId }`, or `skip: true` until the id is known.
 */
export const useRetrieveTavoDeviceByDeviceIdQuery = (options?: useQuery.Options<RetrieveTavoDeviceByDeviceIdQuery, RetrieveTavoDeviceByDeviceIdQueryVariables>) => useQuery(RetrieveTavoDeviceByDeviceIdDocument, useHookOptions(options));
/**
 * Waits until the returned execute function is called, which suits an id that becomes known only
 * after some user action. The variables go to that function.
 */
export const useRetrieveTavoDeviceByDeviceIdLazyQuery = (options?: useLazyQuery.Options<RetrieveTavoDeviceByDeviceIdQuery, RetrieveTavoDeviceByDeviceIdQueryVariables>) => useLazyQuery(RetrieveTavoDeviceByDeviceIdDocument, useHookOptions(options));
/**
 * Suspends the component while the first result loads, so a `Suspense` boundary is needed above
 * it, and under the default error policy a failure is thrown to the nearest error boundary. The
 * options type takes only the variables, because the result type is inferred from the document.
 */
export const useRetrieveTavoDeviceByDeviceIdSuspenseQuery = (options?: useSuspenseQuery.Options<RetrieveTavoDeviceByDeviceIdQueryVariables>) => useSuspenseQuery(RetrieveTavoDeviceByDeviceIdDocument, useHookOptions(options));

export const PairDeviceDocument = parse(`mutation pairDevice($pairingData: CreateDevicePairInput!) {
  pairDevice(pairingData: $pairingData)
}`, { noLocation: true }) as TypedDocumentNode<PairDeviceMutation, PairDeviceMutationVariables>;
/**
 * The response is a bare boolean, so Apollo has no device data to merge. A key already cached by
 * the device query stays as it was after pairing or unpairing until that query is refetched or the
 * cache is updated by hand.
 */
export const usePairDeviceMutation = (options?: useMutation.Options<PairDeviceMutation, PairDeviceMutationVariables>) => useMutation(PairDeviceDocument, useHookOptions(options));

export const UnpairDeviceDocument = parse(`mutation unpairDevice($deviceId: String!) {
  unpairDevice(deviceId: $deviceId)
}`, { noLocation: true }) as TypedDocumentNode<UnpairDeviceMutation, UnpairDeviceMutationVariables>;
export const useUnpairDeviceMutation = (options?: useMutation.Options<UnpairDeviceMutation, UnpairDeviceMutationVariables>) => useMutation(UnpairDeviceDocument, useHookOptions(options));

/**
 * A flag is returned only if it is named in this selection. A new one therefore has to appear both
 * here and in `FeatureFlagsQuery`; added to the type alone, it would compile and read as
 * `undefined`.
 */
export const FeatureFlagsDocument = parse(`query featureFlags {
  featureFlags {
    ethCreateWallet
    ethSendTransaction
    ACCOUNT_HOME_LAYOUT_TYPE
    INFOCARDS_ARE_ON
    TEST
    ZERO_DATA_LAYOUT_TYPE
    USER_LOCATION_REVERSE_GEOCODING
    MAX_BUTTON_BUY_CRYPTO
    MORE_PROMINENT_BUY_CTA_IS_ON
    CTA_IMPROVEMENT_V3
    TX_REBROADCAST_FEATURE_ENABLED
    DOWNLOAD_TRANSACTIONS
    BF_NO_FEE_PROMO
    CAROUSEL_ALTERNATIVES
    MILESTONE_SCREEN
    LEARN_ARTICLE_DEEPLINK_CTA
    TAVR_SPLIT_ON
    PRICE_ALERTS_MODAL_ON
    TAVR_BTC_SUPPLY
    PREMIUM_USER_INFOCARD
    PRICEALERTS_ENABLED
    PUSH_NOTIFS_ENABLED
    STRIGA_CARD_COMING_SOON
    STRIGA_SKIP_EMAIL_VERIFY
    IS_SPECIAL_GERMAN
    STRIGA_FEES_UPDATED
    STRIGA_FREE_CARD_CREATION
    STRIGA_TIERED_KYC_ENABLED
    STRIGA_USER_RECOVERY_ENABLED
    SAVINGS_PLAN_2024
    STRIGA_PHYSICAL_CARD_CREATION
    LEGACY_VAULT_ENABLED
    STRIGA_ANONYMOUS_CARD_ENABLED
    MPC_WALLET_ENABLED
  }
}`, { noLocation: true }) as TypedDocumentNode<FeatureFlagsQuery, FeatureFlagsQueryVariables>;
/**
 * Takes no variables, so components that use it with the same client and the default fetch policy
 * share one cached set of flags instead of loading it once per component.
 */
export const useFeatureFlagsQuery = (options?: useQuery.Options<FeatureFlagsQuery, FeatureFlagsQueryVariables>) => useQuery(FeatureFlagsDocument, useHookOptions(options));
export const useFeatureFlagsLazyQuery = (options?: useLazyQuery.Options<FeatureFlagsQuery, FeatureFlagsQueryVariables>) => useLazyQuery(FeatureFlagsDocument, useHookOptions(options));
export const useFeatureFlagsSuspenseQuery = (options?: useSuspenseQuery.Options<FeatureFlagsQueryVariables>) => useSuspenseQuery(FeatureFlagsDocument, useHookOptions(options));

export const FeatureFlagAuthDocument = parse(`query featureFlagAuth($flagName: String!) {
  featureFlagAuth(flagName: $flagName)
}`, { noLocation: true }) as TypedDocumentNode<FeatureFlagAuthQuery, FeatureFlagAuthQueryVariables>;
/**
 * The flag's name is part of the cache key under Apollo's default rules. Asking for two names
 * gives two entries, and changing `flagName` between renders loads the new flag.
 */
export const useFeatureFlagAuthQuery = (options?: useQuery.Options<FeatureFlagAuthQuery, FeatureFlagAuthQueryVariables>) => useQuery(FeatureFlagAuthDocument, useHookOptions(options));
export const useFeatureFlagAuthLazyQuery = (options?: useLazyQuery.Options<FeatureFlagAuthQuery, FeatureFlagAuthQueryVariables>) => useLazyQuery(FeatureFlagAuthDocument, useHookOptions(options));
export const useFeatureFlagAuthSuspenseQuery = (options?: useSuspenseQuery.Options<FeatureFlagAuthQueryVariables>) => useSuspenseQuery(FeatureFlagAuthDocument, useHookOptions(options));

export const FeatureFlagUnAuthDocument = parse(`query featureFlagUnAuth($splitIoId: String!, $flagName: String!) {
  featureFlagUnAuth(splitIoId: $splitIoId, flagName: $flagName)
}`, { noLocation: true }) as TypedDocumentNode<FeatureFlagUnAuthQuery, FeatureFlagUnAuthQueryVariables>;
/**
 * Both variables are needed, and a change in either leads to another lookup. An id that is
 * regenerated on every render would thus start a new request each time; keep it stable.
 */
export const useFeatureFlagUnAuthQuery = (options?: useQuery.Options<FeatureFlagUnAuthQuery, FeatureFlagUnAuthQueryVariables>) => useQuery(FeatureFlagUnAuthDocument, useHookOptions(options));
export const useFeatureFlagUnAuthLazyQuery = (options?: useLazyQuery.Options<FeatureFlagUnAuthQuery, FeatureFlagUnAuthQueryVariables>) => useLazyQuery(FeatureFlagUnAuthDocument, useHookOptions(options));
export const useFeatureFlagUnAuthSuspenseQuery = (options?: useSuspenseQuery.Options<FeatureFlagUnAuthQueryVariables>) => useSuspenseQuery(FeatureFlagUnAuthDocument, useHookOptions(options));

/**
 * Fetches its flags together for one `splitIoId`, so they come from a single response, whereas the
 * single-flag query needs one request per name.
 */
export const FeatureFlagsUnAuthDocument = parse(`query featureFlagsUnAuth($splitIoId: String!) {
  featureFlagsUnAuth(splitIoId: $splitIoId) {
    NEW_ONBOARDING_FLOW
    IOS_SIGNUP_EMAIL_FIRST
  }
}`, { noLocation: true }) as TypedDocumentNode<FeatureFlagsUnAuthQuery, FeatureFlagsUnAuthQueryVariables>;
export const useFeatureFlagsUnAuthQuery = (options?: useQuery.Options<FeatureFlagsUnAuthQuery, FeatureFlagsUnAuthQueryVariables>) => useQuery(FeatureFlagsUnAuthDocument, useHookOptions(options));
export const useFeatureFlagsUnAuthLazyQuery = (options?: useLazyQuery.Options<FeatureFlagsUnAuthQuery, FeatureFlagsUnAuthQueryVariables>) => useLazyQuery(FeatureFlagsUnAuthDocument, useHookOptions(options));
export const useFeatureFlagsUnAuthSuspenseQuery = (options?: useSuspenseQuery.Options<FeatureFlagsUnAuthQueryVariables>) => useSuspenseQuery(FeatureFlagsUnAuthDocument, useHookOptions(options));

export const FeatureFlagWithConfigDocument = parse(`query featureFlagWithConfig($flagName: String!) {
  featureFlagWithConfig(flagName: $flagName) {
    treatment
    config
  }
}`, { noLocation: true }) as TypedDocumentNode<FeatureFlagWithConfigQuery, FeatureFlagWithConfigQueryVariables>;
export const useFeatureFlagWithConfigQuery = (options?: useQuery.Options<FeatureFlagWithConfigQuery, FeatureFlagWithConfigQueryVariables>) => useQuery(FeatureFlagWithConfigDocument, useHookOptions(options));
export const useFeatureFlagWithConfigLazyQuery = (options?: useLazyQuery.Options<FeatureFlagWithConfigQuery, FeatureFlagWithConfigQueryVariables>) => useLazyQuery(FeatureFlagWithConfigDocument, useHookOptions(options));
export const useFeatureFlagWithConfigSuspenseQuery = (options?: useSuspenseQuery.Options<FeatureFlagWithConfigQueryVariables>) => useSuspenseQuery(FeatureFlagWithConfigDocument, useHookOptions(options));

/**
 * `$value` and `$extraProperties` have no `!`, so leaving them out is valid. An undefined variable
 * disappears from the JSON body, while an explicit null is sent; GraphQL lets a resolver see that
 * difference.
 */
export const SendUnAuthEventDocument = parse(`mutation sendUnAuthEvent($id: String!, $eventName: String!, $value: Float, $extraProperties: JSON) {
  sendUnAuthEvent(
    id: $id
    eventName: $eventName
    value: $value
    extraProperties: $extraProperties
  )
}`, { noLocation: true }) as TypedDocumentNode<SendUnAuthEventMutation, SendUnAuthEventMutationVariables>;
export const useSendUnAuthEventMutation = (options?: useMutation.Options<SendUnAuthEventMutation, SendUnAuthEventMutationVariables>) => useMutation(SendUnAuthEventDocument, useHookOptions(options));

export const SendAuthEventDocument = parse(`mutation sendAuthEvent($eventName: String!, $value: Float, $extraProperties: JSON) {
  sendAuthEvent(
    eventName: $eventName
    value: $value
    extraProperties: $extraProperties
  )
}`, { noLocation: true }) as TypedDocumentNode<SendAuthEventMutation, SendAuthEventMutationVariables>;
export const useSendAuthEventMutation = (options?: useMutation.Options<SendAuthEventMutation, SendAuthEventMutationVariables>) => useMutation(SendAuthEventDocument, useHookOptions(options));

/**
 * Selecting `id` lets Apollo's default cache file the user under its type and id, so this query
 * and the fuller one below refer to the same cached user instead of holding two copies.
 */
export const GetUserPushNotificationsConfigMapDocument = parse(`query getUserPushNotificationsConfigMap {
  user {
    id
    pushNotificationsConfigMap {
      transaction
      cardTransaction
      tradingLimit
      globalBtcPriceAlert
      globalEthPriceAlert
      userPriceAlerts
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetUserPushNotificationsConfigMapQuery, GetUserPushNotificationsConfigMapQueryVariables>;
export const useGetUserPushNotificationsConfigMapQuery = (options?: useQuery.Options<GetUserPushNotificationsConfigMapQuery, GetUserPushNotificationsConfigMapQueryVariables>) => useQuery(GetUserPushNotificationsConfigMapDocument, useHookOptions(options));
export const useGetUserPushNotificationsConfigMapLazyQuery = (options?: useLazyQuery.Options<GetUserPushNotificationsConfigMapQuery, GetUserPushNotificationsConfigMapQueryVariables>) => useLazyQuery(GetUserPushNotificationsConfigMapDocument, useHookOptions(options));
export const useGetUserPushNotificationsConfigMapSuspenseQuery = (options?: useSuspenseQuery.Options<GetUserPushNotificationsConfigMapQueryVariables>) => useSuspenseQuery(GetUserPushNotificationsConfigMapDocument, useHookOptions(options));

export const UserNotificationsConfigMapDocument = parse(`query userNotificationsConfigMap {
  user {
    id
    emailNotificationsConfigMap {
      transaction
      marketing
    }
    pushNotificationsConfigMap {
      transaction
      marketing
      tradingLimit
      globalBtcPriceAlert
      globalEthPriceAlert
      userPriceAlerts
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<UserNotificationsConfigMapQuery, UserNotificationsConfigMapQueryVariables>;
export const useUserNotificationsConfigMapQuery = (options?: useQuery.Options<UserNotificationsConfigMapQuery, UserNotificationsConfigMapQueryVariables>) => useQuery(UserNotificationsConfigMapDocument, useHookOptions(options));
export const useUserNotificationsConfigMapLazyQuery = (options?: useLazyQuery.Options<UserNotificationsConfigMapQuery, UserNotificationsConfigMapQueryVariables>) => useLazyQuery(UserNotificationsConfigMapDocument, useHookOptions(options));
export const useUserNotificationsConfigMapSuspenseQuery = (options?: useSuspenseQuery.Options<UserNotificationsConfigMapQueryVariables>) => useSuspenseQuery(UserNotificationsConfigMapDocument, useHookOptions(options));

/**
 * The answer does not include the changed settings. Both settings queries above go on showing
 * their cached values until the caller refetches them, for example through `refetchQueries`, or
 * writes the cache itself.
 */
export const UpdateDisabledNotificationsDocument = parse(`mutation updateDisabledNotifications($updateNotificationsInput: UpdateDisabledNotificationsInput!) {
  updateDisabledNotifications(updateNotificationsInput: $updateNotificationsInput)
}`, { noLocation: true }) as TypedDocumentNode<UpdateDisabledNotificationsMutation, UpdateDisabledNotificationsMutationVariables>;
export const useUpdateDisabledNotificationsMutation = (options?: useMutation.Options<UpdateDisabledNotificationsMutation, UpdateDisabledNotificationsMutationVariables>) => useMutation(UpdateDisabledNotificationsDocument, useHookOptions(options));

export const GetSentTransactionsCountDocument = parse(`query getSentTransactionsCount {
  getSentTransactionsCount {
    sentTransactionsCount
  }
}`, { noLocation: true }) as TypedDocumentNode<GetSentTransactionsCountQuery, GetSentTransactionsCountQueryVariables>;
/**
 * A cached count does not grow by itself when another transaction is sent. A caller that needs the
 * current number has to refetch or choose a fetch policy that goes to the network.
 */
export const useGetSentTransactionsCountQuery = (options?: useQuery.Options<GetSentTransactionsCountQuery, GetSentTransactionsCountQueryVariables>) => useQuery(GetSentTransactionsCountDocument, useHookOptions(options));
export const useGetSentTransactionsCountLazyQuery = (options?: useLazyQuery.Options<GetSentTransactionsCountQuery, GetSentTransactionsCountQueryVariables>) => useLazyQuery(GetSentTransactionsCountDocument, useHookOptions(options));
export const useGetSentTransactionsCountSuspenseQuery = (options?: useSuspenseQuery.Options<GetSentTransactionsCountQueryVariables>) => useSuspenseQuery(GetSentTransactionsCountDocument, useHookOptions(options));
