/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSubscription, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * The pair is required here and matches the non-null `$pair: CurrencyPair!` in the query text
 * below. The two are tied by a cast alone, so a change to one has to be made in the other as well.
 */
export type GetLastQuoteQueryVariables = Types.Exact<{
  pair: Types.CurrencyPair;
}>;


/**
 * `getLastQuote` can be undefined or null, so callers check it before reading the quote. `ask` and
 * `bid` arrive as strings: convert them before comparing or calculating, because as text "9" sorts
 * above "10". `__typename` is optional because the query text does not select it; Apollo Client
 * adds it to outgoing documents by default.
 */
export type GetLastQuoteQuery = { __typename?: 'Query', getLastQuote?: { __typename?: 'LastQuote', id: string, quotedAt?: string | null, ask: string, bid: string, pair: Types.CurrencyPair } | null };

/**
 * Unlike the query above, the pair may be left out or null, matching the nullable `$pair:
 * CurrencyPair` in the subscription text.
 */
export type QuoteChangedSubscriptionVariables = Types.Exact<{
  pair?: Types.InputMaybe<Types.CurrencyPair>;
}>;


/**
 * Same quote fields as the query result, so code that renders one can take the other. Since a
 * subscription may be opened without a pair, read `pair` on each event to learn which quote
 * changed.
 */
export type QuoteChangedSubscription = { __typename?: 'Subscription', quoteChanged?: { __typename?: 'LastQuote', id: string, quotedAt?: string | null, ask: string, bid: string, pair: Types.CurrencyPair } | null };

export type GetHistoricalPricesDataQueryVariables = Types.Exact<{
  input: Types.HistoricalPricesQueryInput;
}>;


/**
 * A null or absent list and an empty array are different results, so code that maps over the
 * points must handle both. The points have no `id`; with default cache keys Apollo stores them
 * inside the field entry for that input rather than as separate records.
 */
export type GetHistoricalPricesDataQuery = { __typename?: 'Query', getHistoricalPricesData?: Array<{ __typename?: 'HistoricalPrice', t: number, p: number }> | null };

export type AddUserPriceAlertMutationVariables = Types.Exact<{
  input: Types.AddPriceAlertInput;
}>;


/**
 * The result holds no `id`. A caller that needs the identifier of the new alert has to get it from
 * one of the list queries.
 */
export type AddUserPriceAlertMutation = { __typename?: 'Mutation', addUserPriceAlert?: { __typename?: 'PriceAlert', value: number, userId?: string | null, triggerType: Types.TriggerType, currency: Types.Currency, status?: Types.PriceAlertStatus | null } | null };

export type RemoveUserPriceAlertMutationVariables = Types.Exact<{
  input: Types.RemovePriceAlertsInput;
}>;


/**
 * A bare nullable boolean comes back, so test for `true` instead of treating any completed call as
 * a removal. It names no alert, which leaves Apollo's cache nothing to match against lists already
 * loaded.
 */
export type RemoveUserPriceAlertMutation = { __typename?: 'Mutation', removeUserPriceAlert?: boolean | null };

export type GetUserPriceAlertsQueryVariables = Types.Exact<{
  input: Types.GetUserPriceAlertsInput;
}>;


export type GetUserPriceAlertsQuery = { __typename?: 'Query', getUserPriceAlerts?: Array<{ __typename?: 'PriceAlert', id: string, currency: Types.Currency, value: number, triggerType: Types.TriggerType, createdAt?: string | null }> | null };

/**
 * The `never` index signature means no variable can be passed; the filter is fixed inside the
 * query text.
 */
export type GetAllUserPriceAlertsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The data sits under `getUserPriceAlerts`, the schema field, not under the operation name,
 * because the query uses no alias.
 */
export type GetAllUserPriceAlertsQuery = { __typename?: 'Query', getUserPriceAlerts?: Array<{ __typename?: 'PriceAlert', id: string }> | null };

export type GetActiveUserAlertsQueryVariables = Types.Exact<{
  input: Types.GetUserPriceAlertsInput;
}>;


/**
 * Identifiers alone are returned, which suits counting or membership checks; currency, value and
 * trigger need `GetUserPriceAlertsQuery`.
 */
export type GetActiveUserAlertsQuery = { __typename?: 'Query', getUserPriceAlerts?: Array<{ __typename?: 'PriceAlert', id: string }> | null };

export type GetPriceAlertsConfigQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPriceAlertsConfigQuery = { __typename?: 'Query', getPriceAlertsConfig?: { __typename?: 'PriceAlertsConfig', USER_PRICE_ALERT_MAX_COUNT: number, USER_PRICE_ALERT_LOWER_BOUNDARY: number, USER_PRICE_ALERT_UPPER_BOUNDARY: number } | null };

export type GetSavingsPlansQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The list is under `savingsPlans`. Timestamps here are numbers, while `quotedAt` and `createdAt`
 * elsewhere are strings, so date handling cannot be shared unchanged. `lastExecutionTimestamp` and
 * `lastError` may be null, and `isActive` and `isEnable` are separate flags that can each be null
 * as well as true or false.
 */
export type GetSavingsPlansQuery = { __typename?: 'Query', savingsPlans?: Array<{ __typename?: 'SavingsPlan', id: string, sourceCurrency?: string | null, destinationCurrency: Types.SavingsPlanCurrency, owner?: string | null, amount: number, nextExecutionTimestamp: number, executionInterval: Types.SavingsPlansInterval, isActive?: boolean | null, isEnable?: boolean | null, lastExecutionTimestamp?: number | null, lastError?: string | null }> | null };

export type CreateSavingsPlanMutationVariables = Types.Exact<{
  input: Types.SavingsPlanInput;
}>;


export type CreateSavingsPlanMutation = { __typename?: 'Mutation', createSavingsPlan?: { __typename?: 'SavingsPlan', id: string } | null };

/**
 * The plan identifier travels beside `input`, not within it, so both variables must be supplied
 * for an update.
 */
export type UpdateSavingsPlanMutationVariables = Types.Exact<{
  savingsPlanId: Types.Scalars['String']['input'];
  input: Types.UpdateSavingsPlanInput;
}>;


export type UpdateSavingsPlanMutation = { __typename?: 'Mutation', updateSavingsPlan?: { __typename?: 'SavingsPlan', id: string } | null };

export type DeleteSavingsPlanMutationVariables = Types.Exact<{
  savingsPlanId: Types.Scalars['String']['input'];
}>;


export type DeleteSavingsPlanMutation = { __typename?: 'Mutation', deleteSavingsPlan?: { __typename?: 'SavingsPlan', id: string } | null };

/**
 * Parsing runs once when the module loads, so a syntax error in the text would throw at import and
 * not at the first request. `noLocation` leaves source positions out of the syntax tree. The cast
 * gives hooks their result and variable types but checks nothing against the selected fields.
 */
export const GetLastQuoteDocument = parse(`query getLastQuote($pair: CurrencyPair!) {
  getLastQuote(pair: $pair) {
    id
    quotedAt
    ask
    bid
    pair
  }
}`, { noLocation: true }) as TypedDocumentNode<GetLastQuoteQuery, GetLastQuoteQueryVariables>;
/**
 * Options pass through `useHookOptions` on every render, so the wrapper follows the rules of
 * hooks: call it unconditionally from a component or another hook. `options` is optional in the
 * signature although the query needs `pair`, so the compiler does not catch a forgotten variable.
 */
export const useGetLastQuoteQuery = (options?: useQuery.Options<GetLastQuoteQuery, GetLastQuoteQueryVariables>) => useQuery(GetLastQuoteDocument, useHookOptions(options));
/**
 * Nothing is fetched on render. The hook returns an execute function with the result state, and
 * the request starts when that function is called.
 */
export const useGetLastQuoteLazyQuery = (options?: useLazyQuery.Options<GetLastQuoteQuery, GetLastQuoteQueryVariables>) => useLazyQuery(GetLastQuoteDocument, useHookOptions(options));
/**
 * Suspends the component while loading, so a Suspense boundary is needed above it. Under the
 * default error policy a failure is thrown to the nearest error boundary instead of being
 * returned.
 */
export const useGetLastQuoteSuspenseQuery = (options?: useSuspenseQuery.Options<GetLastQuoteQueryVariables>) => useSuspenseQuery(GetLastQuoteDocument, useHookOptions(options));

/**
 * Selecting `id` matters: with default cache keys, an event whose `id` equals that of a cached
 * quote updates that record, and components watching it through `getLastQuote` see the new ask and
 * bid.
 */
export const QuoteChangedDocument = parse(`subscription quoteChanged($pair: CurrencyPair) {
  quoteChanged(pair: $pair) {
    id
    quotedAt
    ask
    bid
    pair
  }
}`, { noLocation: true }) as TypedDocumentNode<QuoteChangedSubscription, QuoteChangedSubscriptionVariables>;
export const useQuoteChangedSubscription = (options?: useSubscription.Options<QuoteChangedSubscription, QuoteChangedSubscriptionVariables>) => useSubscription(QuoteChangedDocument, useHookOptions(options));

export const GetHistoricalPricesDataDocument = parse(`query getHistoricalPricesData($input: HistoricalPricesQueryInput!) {
  getHistoricalPricesData(input: $input) {
    t
    p
  }
}`, { noLocation: true }) as TypedDocumentNode<GetHistoricalPricesDataQuery, GetHistoricalPricesDataQueryVariables>;
export const useGetHistoricalPricesDataQuery = (options?: useQuery.Options<GetHistoricalPricesDataQuery, GetHistoricalPricesDataQueryVariables>) => useQuery(GetHistoricalPricesDataDocument, useHookOptions(options));
export const useGetHistoricalPricesDataLazyQuery = (options?: useLazyQuery.Options<GetHistoricalPricesDataQuery, GetHistoricalPricesDataQueryVariables>) => useLazyQuery(GetHistoricalPricesDataDocument, useHookOptions(options));
export const useGetHistoricalPricesDataSuspenseQuery = (options?: useSuspenseQuery.Options<GetHistoricalPricesDataQueryVariables>) => useSuspenseQuery(GetHistoricalPricesDataDocument, useHookOptions(options));

export const AddUserPriceAlertDocument = parse(`mutation addUserPriceAlert($input: AddPriceAlertInput!) {
  addUserPriceAlert(input: $input) {
    value
    userId
    triggerType
    currency
    status
  }
}`, { noLocation: true }) as TypedDocumentNode<AddUserPriceAlertMutation, AddUserPriceAlertMutationVariables>;
/**
 * Rendering sends nothing; the returned mutate function does, and the input can be given there or
 * in the options.
 */
export const useAddUserPriceAlertMutation = (options?: useMutation.Options<AddUserPriceAlertMutation, AddUserPriceAlertMutationVariables>) => useMutation(AddUserPriceAlertDocument, useHookOptions(options));

export const RemoveUserPriceAlertDocument = parse(`mutation removeUserPriceAlert($input: RemovePriceAlertsInput!) {
  removeUserPriceAlert(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<RemoveUserPriceAlertMutation, RemoveUserPriceAlertMutationVariables>;
export const useRemoveUserPriceAlertMutation = (options?: useMutation.Options<RemoveUserPriceAlertMutation, RemoveUserPriceAlertMutationVariables>) => useMutation(RemoveUserPriceAlertDocument, useHookOptions(options));

export const GetUserPriceAlertsDocument = parse(`query getUserPriceAlerts($input: GetUserPriceAlertsInput!) {
  getUserPriceAlerts(input: $input) {
    id
    currency
    value
    triggerType
    createdAt
  }
}`, { noLocation: true }) as TypedDocumentNode<GetUserPriceAlertsQuery, GetUserPriceAlertsQueryVariables>;
export const useGetUserPriceAlertsQuery = (options?: useQuery.Options<GetUserPriceAlertsQuery, GetUserPriceAlertsQueryVariables>) => useQuery(GetUserPriceAlertsDocument, useHookOptions(options));
export const useGetUserPriceAlertsLazyQuery = (options?: useLazyQuery.Options<GetUserPriceAlertsQuery, GetUserPriceAlertsQueryVariables>) => useLazyQuery(GetUserPriceAlertsDocument, useHookOptions(options));
export const useGetUserPriceAlertsSuspenseQuery = (options?: useSuspenseQuery.Options<GetUserPriceAlertsQueryVariables>) => useSuspenseQuery(GetUserPriceAlertsDocument, useHookOptions(options));

/**
 * `enabled` is an enum literal written into the query, so despite the operation name the request
 * is limited to that status. Use `getUserPriceAlerts` with its own input for another filter.
 */
export const GetAllUserPriceAlertsDocument = parse(`query getAllUserPriceAlerts {
  getUserPriceAlerts(input: {status: enabled}) {
    id
  }
}`, { noLocation: true }) as TypedDocumentNode<GetAllUserPriceAlertsQuery, GetAllUserPriceAlertsQueryVariables>;
export const useGetAllUserPriceAlertsQuery = (options?: useQuery.Options<GetAllUserPriceAlertsQuery, GetAllUserPriceAlertsQueryVariables>) => useQuery(GetAllUserPriceAlertsDocument, useHookOptions(options));
export const useGetAllUserPriceAlertsLazyQuery = (options?: useLazyQuery.Options<GetAllUserPriceAlertsQuery, GetAllUserPriceAlertsQueryVariables>) => useLazyQuery(GetAllUserPriceAlertsDocument, useHookOptions(options));
export const useGetAllUserPriceAlertsSuspenseQuery = (options?: useSuspenseQuery.Options<GetAllUserPriceAlertsQueryVariables>) => useSuspenseQuery(GetAllUserPriceAlertsDocument, useHookOptions(options));

/**
 * The status filter is whatever the caller puts in `input`; the name does not enforce one. Apollo
 * caches by field and arguments, so by default an equal input already loaded through
 * `getUserPriceAlerts` can answer this query, while the reverse lacks the extra fields.
 */
export const GetActiveUserAlertsDocument = parse(`query getActiveUserAlerts($input: GetUserPriceAlertsInput!) {
  getUserPriceAlerts(input: $input) {
    id
  }
}`, { noLocation: true }) as TypedDocumentNode<GetActiveUserAlertsQuery, GetActiveUserAlertsQueryVariables>;
export const useGetActiveUserAlertsQuery = (options?: useQuery.Options<GetActiveUserAlertsQuery, GetActiveUserAlertsQueryVariables>) => useQuery(GetActiveUserAlertsDocument, useHookOptions(options));
export const useGetActiveUserAlertsLazyQuery = (options?: useLazyQuery.Options<GetActiveUserAlertsQuery, GetActiveUserAlertsQueryVariables>) => useLazyQuery(GetActiveUserAlertsDocument, useHookOptions(options));
export const useGetActiveUserAlertsSuspenseQuery = (options?: useSuspenseQuery.Options<GetActiveUserAlertsQueryVariables>) => useSuspenseQuery(GetActiveUserAlertsDocument, useHookOptions(options));

export const GetPriceAlertsConfigDocument = parse(`query getPriceAlertsConfig {
  getPriceAlertsConfig {
    USER_PRICE_ALERT_MAX_COUNT
    USER_PRICE_ALERT_LOWER_BOUNDARY
    USER_PRICE_ALERT_UPPER_BOUNDARY
  }
}`, { noLocation: true }) as TypedDocumentNode<GetPriceAlertsConfigQuery, GetPriceAlertsConfigQueryVariables>;
export const useGetPriceAlertsConfigQuery = (options?: useQuery.Options<GetPriceAlertsConfigQuery, GetPriceAlertsConfigQueryVariables>) => useQuery(GetPriceAlertsConfigDocument, useHookOptions(options));
export const useGetPriceAlertsConfigLazyQuery = (options?: useLazyQuery.Options<GetPriceAlertsConfigQuery, GetPriceAlertsConfigQueryVariables>) => useLazyQuery(GetPriceAlertsConfigDocument, useHookOptions(options));
export const useGetPriceAlertsConfigSuspenseQuery = (options?: useSuspenseQuery.Options<GetPriceAlertsConfigQueryVariables>) => useSuspenseQuery(GetPriceAlertsConfigDocument, useHookOptions(options));

export const GetSavingsPlansDocument = parse(`query getSavingsPlans {
  savingsPlans {
    id
    sourceCurrency
    destinationCurrency
    owner
    amount
    nextExecutionTimestamp
    executionInterval
    isActive
    isEnable
    lastExecutionTimestamp
    lastError
  }
}`, { noLocation: true }) as TypedDocumentNode<GetSavingsPlansQuery, GetSavingsPlansQueryVariables>;
export const useGetSavingsPlansQuery = (options?: useQuery.Options<GetSavingsPlansQuery, GetSavingsPlansQueryVariables>) => useQuery(GetSavingsPlansDocument, useHookOptions(options));
export const useGetSavingsPlansLazyQuery = (options?: useLazyQuery.Options<GetSavingsPlansQuery, GetSavingsPlansQueryVariables>) => useLazyQuery(GetSavingsPlansDocument, useHookOptions(options));
export const useGetSavingsPlansSuspenseQuery = (options?: useSuspenseQuery.Options<GetSavingsPlansQueryVariables>) => useSuspenseQuery(GetSavingsPlansDocument, useHookOptions(options));

/**
 * Since just the new `id` is returned, a cached `savingsPlans` list does not gain the plan by
 * itself. Refetch the list or update the cache after success.
 */
export const CreateSavingsPlanDocument = parse(`mutation createSavingsPlan($input: SavingsPlanInput!) {
  createSavingsPlan(input: $input) {
    id
  }
}`, { noLocation: true }) as TypedDocumentNode<CreateSavingsPlanMutation, CreateSavingsPlanMutationVariables>;
export const useCreateSavingsPlanMutation = (options?: useMutation.Options<CreateSavingsPlanMutation, CreateSavingsPlanMutationVariables>) => useMutation(CreateSavingsPlanDocument, useHookOptions(options));

/**
 * The reply carries no changed values. If a cached plan has amount 50 and is updated to 80, the
 * cache still shows 50 until the plan is refetched or written by the caller.
 */
export const UpdateSavingsPlanDocument = parse(`mutation updateSavingsPlan($savingsPlanId: String!, $input: UpdateSavingsPlanInput!) {
  updateSavingsPlan(savingsPlanId: $savingsPlanId, input: $input) {
    id
  }
}`, { noLocation: true }) as TypedDocumentNode<UpdateSavingsPlanMutation, UpdateSavingsPlanMutationVariables>;
export const useUpdateSavingsPlanMutation = (options?: useMutation.Options<UpdateSavingsPlanMutation, UpdateSavingsPlanMutationVariables>) => useMutation(UpdateSavingsPlanDocument, useHookOptions(options));

/**
 * The returned `id` identifies the record to evict or filter from a cached list; Apollo does not
 * drop it on its own.
 */
export const DeleteSavingsPlanDocument = parse(`mutation deleteSavingsPlan($savingsPlanId: String!) {
  deleteSavingsPlan(savingsPlanId: $savingsPlanId) {
    id
  }
}`, { noLocation: true }) as TypedDocumentNode<DeleteSavingsPlanMutation, DeleteSavingsPlanMutationVariables>;
export const useDeleteSavingsPlanMutation = (options?: useMutation.Options<DeleteSavingsPlanMutation, DeleteSavingsPlanMutationVariables>) => useMutation(DeleteSavingsPlanDocument, useHookOptions(options));
