/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
export type PortfolioAssetsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * btcStatus and ethStatus are typed by their own status types, while the four custody statuses are
 * booleans, so the two groups cannot be tested in the same way. Balances are strings and must be
 * converted before any arithmetic: '10.5' + '2' gives '10.52', not 12.5. combinedCustodyBalanceEur
 * and combinedBalanceEur are separate totals with similar names. portfolioAssets itself may be
 * null, as may each field in it.
 */
export type PortfolioAssetsQuery = { __typename?: 'Query', portfolioAssets?: { __typename?: 'PortfolioAssets', btcStatus?: Types.PortfolioBtcStatus | null, ethStatus?: Types.PortfolioEthStatus | null, custodyBtcStatus?: boolean | null, custodyEthStatus?: boolean | null, custodyUsdcStatus?: boolean | null, custodyEurStatus?: boolean | null, combinedCustodyBalanceEur?: string | null, btcBalance?: string | null, btcBalanceEur?: string | null, ethBalance?: string | null, ethBalanceEur?: string | null, custodyBtcBalance?: string | null, custodyBtcBalanceEur?: string | null, custodyEthBalance?: string | null, custodyEthBalanceEur?: string | null, custodyUsdcBalance?: string | null, custodyUsdcBalanceEur?: string | null, custodyEurBalance?: string | null, combinedBalanceEur?: string | null } | null };

export type PortfolioSnapshotsQueryVariables = Types.Exact<{
  /**
   * The same type is used by the baseline query below, so one period value can be passed to both
   * when a series and its baseline are shown together.
   */
  period: Types.PortfolioPeriodInput;
  /**
   * Required along with period; the baseline query has no counterpart because it returns one
   * snapshot instead of a list.
   */
  binning: Types.PortfolioBinning;
}>;


/**
 * snapshotAt is set on each snapshot, but any balance may be null, which is not the same as a
 * balance of zero. Number(null) is 0, so converting without a check would draw a missing value as
 * a drop to zero. Apart from custodyEurBalance the balances are the ...Eur fields; btcBalance and
 * ethBalance from portfolioAssets are not selected.
 */
export type PortfolioSnapshotsQuery = { __typename?: 'Query', portfolioSnapshots?: Array<{ __typename?: 'PortfolioSnapshot', snapshotAt: string, combinedCustodyBalanceEur?: string | null, btcBalanceEur?: string | null, ethBalanceEur?: string | null, custodyEthBalanceEur?: string | null, custodyUsdcBalanceEur?: string | null, custodyBtcBalanceEur?: string | null, custodyEurBalance?: string | null, combinedBalanceEur?: string | null }> | null };

/**
 * The operation's own name already ends in Query, and the generator adds its suffix after it,
 * which gives the doubled QueryQuery in the type and hook names.
 */
export type PortfolioBaselineSnapshotQueryQueryVariables = Types.Exact<{
  period: Types.PortfolioPeriodInput;
}>;


/**
 * Returns a single nullable object, not an array. It carries three balances and no custody field,
 * so a custody series from portfolioSnapshots cannot be compared with a baseline from here unless
 * the selection is extended.
 */
export type PortfolioBaselineSnapshotQueryQuery = { __typename?: 'Query', portfolioBaselineSnapshot?: { __typename?: 'PortfolioSnapshot', snapshotAt: string, btcBalanceEur?: string | null, ethBalanceEur?: string | null, combinedBalanceEur?: string | null } | null };

export type PortfolioActivityBtcQueryVariables = Types.Exact<{
  /**
   * Both paging values are required, so the first page has to be requested explicitly with offset
   * 0. With a limit of 20 the following offsets are 20 and 40. GraphQL's Int accepts whole numbers
   * of 32 bits, so a computed value such as 2.5 is rejected by the server.
   */
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * Getting to the rows passes two levels that may be null:
 * data?.portfolioActivity?.btcTransactions. The items of the array are not nullable, so once the
 * list exists it can be mapped directly. On a row, id is the one data field sure to be set; the
 * others, including both amounts and meta, need a fallback.
 */
export type PortfolioActivityBtcQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', btcTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityCustodyBtcQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * custodyBtcTransactions is a different field from btcTransactions, and this type does not have
 * the other key. Switching a component between the two hooks also means changing the path it
 * reads, which the compiler will point out.
 */
export type PortfolioActivityCustodyBtcQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', custodyBtcTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityCustodyEthQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * primaryAmount and secondaryAmount can be null independently, and valueString can be null inside
 * an amount that is present. A row has to handle both levels.
 */
export type PortfolioActivityCustodyEthQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', custodyEthTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityCustodyEurQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * transactionTime and updatedAt arrive as nullable strings, not as Date objects. In JavaScript new
 * Date(null) gives the 1970 epoch and no error, so test for null before formatting or sorting.
 */
export type PortfolioActivityCustodyEurQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', custodyEurTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityCustodyUsdcQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * area is typed by TransactionAreas, whereas domain, status and transactionType are plain strings.
 * A misspelt comparison with one of those three still compiles and just fails to match.
 */
export type PortfolioActivityCustodyUsdcQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', custodyUsdcTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityEthQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * currency and unit stand beside valueString and may be null on their own, so code that prints an
 * amount cannot count on having a label for the number.
 */
export type PortfolioActivityEthQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', ethTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityCombinedQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * Rows have the same shape here as in the narrower lists, so a component written for one of them
 * can show these too once it is given the array under combinedTransactions.
 */
export type PortfolioActivityCombinedQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', combinedTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityCardQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * The list key is cardsTransactions, in the plural, although the operation, types and hooks say
 * Card. meta and meta.cardId are nullable in this query as well, so the type does not promise that
 * a row names its card.
 */
export type PortfolioActivityCardQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', cardsTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

export type PortfolioActivityCustodySwapQueryVariables = Types.Exact<{
  offset: Types.Scalars['Int']['input'];
  limit: Types.Scalars['Int']['input'];
}>;


/**
 * Swap rows have no extra fields; they use the same two amounts and the same meta as the other
 * lists. Nothing in the type says which side of a swap primaryAmount or secondaryAmount stands
 * for.
 */
export type PortfolioActivityCustodySwapQuery = { __typename?: 'Query', portfolioActivity?: { __typename?: 'PortfolioActivity', custodySwapTransactions?: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> | null } | null };

/**
 * The row type to use for a component or helper that should accept transactions from any of the
 * nine activity queries. Their result types spell out the same fields inline instead of hiding
 * them behind a fragment reference, so a list item is assignable to this type directly.
 */
export type DashboardCryptoTransactionFragment = { __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null };

/**
 * Being a module constant, the document is parsed once and the same object is handed to Apollo on
 * each render. noLocation leaves the source positions out of the syntax tree, so its nodes have no
 * loc to read the text back from; printing the tree still works. No id is selected, so by default
 * the cache keeps this object inside the Query entry.
 */
export const PortfolioAssetsDocument = parse(`query portfolioAssets {
  portfolioAssets {
    btcStatus
    ethStatus
    custodyBtcStatus
    custodyEthStatus
    custodyUsdcStatus
    custodyEurStatus
    combinedCustodyBalanceEur
    btcBalance
    btcBalanceEur
    ethBalance
    ethBalanceEur
    custodyBtcBalance
    custodyBtcBalanceEur
    custodyEthBalance
    custodyEthBalanceEur
    custodyUsdcBalance
    custodyUsdcBalanceEur
    custodyEurBalance
    combinedBalanceEur
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioAssetsQuery, PortfolioAssetsQueryVariables>;
/**
 * Starts the request when the component renders, unless the options say otherwise, and reports
 * progress through loading, error and data. data is undefined until a result is there, which is a
 * separate case from portfolioAssets being null.
 */
export const usePortfolioAssetsQuery = (options?: useQuery.Options<PortfolioAssetsQuery, PortfolioAssetsQueryVariables>) => useQuery(PortfolioAssetsDocument, useHookOptions(options));
/**
 * Returns a pair of an execute function and a result object; no request is made until execute is
 * called, which suits loading on a user action.
 */
export const usePortfolioAssetsLazyQuery = (options?: useLazyQuery.Options<PortfolioAssetsQuery, PortfolioAssetsQueryVariables>) => useLazyQuery(PortfolioAssetsDocument, useHookOptions(options));
/**
 * The options type takes just the variables type, unlike the two hooks above; the data type is
 * inferred from the document. While loading, the component suspends instead of returning a loading
 * flag, so a Suspense boundary is needed above it.
 */
export const usePortfolioAssetsSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioAssetsQueryVariables>) => useSuspenseQuery(PortfolioAssetsDocument, useHookOptions(options));

/**
 * period and binning are both non-null, and by default both become part of the cache key, so the
 * same period with two binnings is stored as two separate series. Snapshots have no id selected
 * and are kept inside that entry.
 */
export const PortfolioSnapshotsDocument = parse(`query portfolioSnapshots($period: PortfolioPeriodInput!, $binning: PortfolioBinning!) {
  portfolioSnapshots(period: $period, binning: $binning) {
    snapshotAt
    combinedCustodyBalanceEur
    btcBalanceEur
    ethBalanceEur
    custodyEthBalanceEur
    custodyUsdcBalanceEur
    custodyBtcBalanceEur
    custodyEurBalance
    combinedBalanceEur
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioSnapshotsQuery, PortfolioSnapshotsQueryVariables>;
/**
 * The options parameter is optional in the signature, so the compiler accepts a call without it,
 * yet the operation needs period and binning. Apollo compares variables by value: an equal period
 * built anew on each render causes no refetch, but one that contains the current time differs on
 * each render and would keep requesting.
 */
export const usePortfolioSnapshotsQuery = (options?: useQuery.Options<PortfolioSnapshotsQuery, PortfolioSnapshotsQueryVariables>) => useQuery(PortfolioSnapshotsDocument, useHookOptions(options));
export const usePortfolioSnapshotsLazyQuery = (options?: useLazyQuery.Options<PortfolioSnapshotsQuery, PortfolioSnapshotsQueryVariables>) => useLazyQuery(PortfolioSnapshotsDocument, useHookOptions(options));
/**
 * A new period or binning makes the component suspend again and show the fallback. Wrapping the
 * change in startTransition keeps the earlier series on screen until the new one has arrived.
 */
export const usePortfolioSnapshotsSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioSnapshotsQueryVariables>) => useSuspenseQuery(PortfolioSnapshotsDocument, useHookOptions(options));

/**
 * The operation name portfolioBaselineSnapshotQuery and the field name portfolioBaselineSnapshot
 * differ. Refetching by name, as in refetchQueries, needs the first; reading the result needs the
 * second.
 */
export const PortfolioBaselineSnapshotQueryDocument = parse(`query portfolioBaselineSnapshotQuery($period: PortfolioPeriodInput!) {
  portfolioBaselineSnapshot(period: $period) {
    snapshotAt
    btcBalanceEur
    ethBalanceEur
    combinedBalanceEur
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioBaselineSnapshotQueryQuery, PortfolioBaselineSnapshotQueryQueryVariables>;
/**
 * Needs the variable period but no binning. It is a request of its own, so the baseline and the
 * snapshot series can finish in either order, and a component using both must cope with having
 * just one of them.
 */
export const usePortfolioBaselineSnapshotQueryQuery = (options?: useQuery.Options<PortfolioBaselineSnapshotQueryQuery, PortfolioBaselineSnapshotQueryQueryVariables>) => useQuery(PortfolioBaselineSnapshotQueryDocument, useHookOptions(options));
export const usePortfolioBaselineSnapshotQueryLazyQuery = (options?: useLazyQuery.Options<PortfolioBaselineSnapshotQueryQuery, PortfolioBaselineSnapshotQueryQueryVariables>) => useLazyQuery(PortfolioBaselineSnapshotQueryDocument, useHookOptions(options));
export const usePortfolioBaselineSnapshotQuerySuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioBaselineSnapshotQueryQueryVariables>) => useSuspenseQuery(PortfolioBaselineSnapshotQueryDocument, useHookOptions(options));

/**
 * offset and limit are passed twice, to portfolioActivity and to the list inside it, from the same
 * two variables, so the levels cannot drift apart. By default the arguments are part of the cache
 * key: offset 0 with limit 20 and offset 20 with limit 20 are separate entries. The fragment is
 * written out below the query because a GraphQL document must define each fragment it spreads.
 */
export const PortfolioActivityBtcDocument = parse(`query portfolioActivityBtc($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    btcTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityBtcQuery, PortfolioActivityBtcQueryVariables>;
/**
 * When offset or limit changes, data becomes undefined while the new page loads; previousData
 * still holds the page before it. For a list that grows, fetchMore({ variables: { offset: 20 } })
 * keeps the original limit, but the rows are joined only if an updateQuery function or a cache
 * merge policy does it.
 */
export const usePortfolioActivityBtcQuery = (options?: useQuery.Options<PortfolioActivityBtcQuery, PortfolioActivityBtcQueryVariables>) => useQuery(PortfolioActivityBtcDocument, useHookOptions(options));
/**
 * Each call of the returned function can ask for another page, for example execute({ variables: {
 * offset: 20, limit: 20 } }).
 */
export const usePortfolioActivityBtcLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityBtcQuery, PortfolioActivityBtcQueryVariables>) => useLazyQuery(PortfolioActivityBtcDocument, useHookOptions(options));
/**
 * Going to another page suspends the component again, so place the Suspense boundary close to the
 * list if the rest of the screen should stay visible.
 */
export const usePortfolioActivityBtcSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityBtcQueryVariables>) => useSuspenseQuery(PortfolioActivityBtcDocument, useHookOptions(options));

/**
 * Defines DashboardCryptoTransaction again under the same name. That causes no clash, because
 * fragment names have to be unique within one document and parse, unlike the gql tag, keeps no
 * registry of names across documents.
 */
export const PortfolioActivityCustodyBtcDocument = parse(`query portfolioActivityCustodyBtc($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    custodyBtcTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityCustodyBtcQuery, PortfolioActivityCustodyBtcQueryVariables>;
/**
 * Runs under its own operation name, so refetching portfolioActivityBtc by name does not refresh
 * this list; portfolioActivityCustodyBtc has to be named too.
 */
export const usePortfolioActivityCustodyBtcQuery = (options?: useQuery.Options<PortfolioActivityCustodyBtcQuery, PortfolioActivityCustodyBtcQueryVariables>) => useQuery(PortfolioActivityCustodyBtcDocument, useHookOptions(options));
export const usePortfolioActivityCustodyBtcLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityCustodyBtcQuery, PortfolioActivityCustodyBtcQueryVariables>) => useLazyQuery(PortfolioActivityCustodyBtcDocument, useHookOptions(options));
export const usePortfolioActivityCustodyBtcSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityCustodyBtcQueryVariables>) => useSuspenseQuery(PortfolioActivityCustodyBtcDocument, useHookOptions(options));

/**
 * Each Transaction selects id, so by default it is stored as its own cache entry, Transaction:t1
 * for id t1. PortfolioActivity selects none and stays inside the Query entry under its arguments.
 */
export const PortfolioActivityCustodyEthDocument = parse(`query portfolioActivityCustodyEth($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    custodyEthTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityCustodyEthQuery, PortfolioActivityCustodyEthQueryVariables>;
/**
 * Both offset and limit must be in the variables even though options may be omitted by type; the
 * server refuses the operation if either is absent.
 */
export const usePortfolioActivityCustodyEthQuery = (options?: useQuery.Options<PortfolioActivityCustodyEthQuery, PortfolioActivityCustodyEthQueryVariables>) => useQuery(PortfolioActivityCustodyEthDocument, useHookOptions(options));
export const usePortfolioActivityCustodyEthLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityCustodyEthQuery, PortfolioActivityCustodyEthQueryVariables>) => useLazyQuery(PortfolioActivityCustodyEthDocument, useHookOptions(options));
export const usePortfolioActivityCustodyEthSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityCustodyEthQueryVariables>) => useSuspenseQuery(PortfolioActivityCustodyEthDocument, useHookOptions(options));

/**
 * __typename is written out on the two amounts but not on meta, which is why the result type
 * requires it on Amount and leaves it optional on TransactionMeta.
 */
export const PortfolioActivityCustodyEurDocument = parse(`query portfolioActivityCustodyEur($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    custodyEurTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityCustodyEurQuery, PortfolioActivityCustodyEurQueryVariables>;
/**
 * The returned data has its list under custodyEurTransactions; the hook does not unwrap
 * portfolioActivity or replace null with an empty array, so that is left to the caller.
 */
export const usePortfolioActivityCustodyEurQuery = (options?: useQuery.Options<PortfolioActivityCustodyEurQuery, PortfolioActivityCustodyEurQueryVariables>) => useQuery(PortfolioActivityCustodyEurDocument, useHookOptions(options));
export const usePortfolioActivityCustodyEurLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityCustodyEurQuery, PortfolioActivityCustodyEurQueryVariables>) => useLazyQuery(PortfolioActivityCustodyEurDocument, useHookOptions(options));
export const usePortfolioActivityCustodyEurSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityCustodyEurQueryVariables>) => useSuspenseQuery(PortfolioActivityCustodyEurDocument, useHookOptions(options));

/**
 * Keeping the fragment the same in all activity documents matters for the cache as well as for the
 * types. If one query selected fewer fields, a transaction it stored could lack values that
 * another query needs, and Apollo would have to fetch that other query again.
 */
export const PortfolioActivityCustodyUsdcDocument = parse(`query portfolioActivityCustodyUsdc($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    custodyUsdcTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityCustodyUsdcQuery, PortfolioActivityCustodyUsdcQueryVariables>;
/**
 * A component that shows one of several lists can pass skip: true to the hooks it does not need.
 * Calling a hook conditionally instead would break React's rule that hooks run in the same order
 * on each render.
 */
export const usePortfolioActivityCustodyUsdcQuery = (options?: useQuery.Options<PortfolioActivityCustodyUsdcQuery, PortfolioActivityCustodyUsdcQueryVariables>) => useQuery(PortfolioActivityCustodyUsdcDocument, useHookOptions(options));
export const usePortfolioActivityCustodyUsdcLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityCustodyUsdcQuery, PortfolioActivityCustodyUsdcQueryVariables>) => useLazyQuery(PortfolioActivityCustodyUsdcDocument, useHookOptions(options));
export const usePortfolioActivityCustodyUsdcSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityCustodyUsdcQueryVariables>) => useSuspenseQuery(PortfolioActivityCustodyUsdcDocument, useHookOptions(options));

/**
 * Differs from portfolioActivityCustodyEth in the operation name and the list field alone; paging
 * arguments and row fields are identical.
 */
export const PortfolioActivityEthDocument = parse(`query portfolioActivityEth($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    ethTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityEthQuery, PortfolioActivityEthQueryVariables>;
/**
 * useHookOptions is called on each render, before useQuery, so this wrapper has to follow the
 * rules of hooks: call it at the top level of a component or of another hook.
 */
export const usePortfolioActivityEthQuery = (options?: useQuery.Options<PortfolioActivityEthQuery, PortfolioActivityEthQueryVariables>) => useQuery(PortfolioActivityEthDocument, useHookOptions(options));
export const usePortfolioActivityEthLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityEthQuery, PortfolioActivityEthQueryVariables>) => useLazyQuery(PortfolioActivityEthDocument, useHookOptions(options));
export const usePortfolioActivityEthSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityEthQueryVariables>) => useSuspenseQuery(PortfolioActivityEthDocument, useHookOptions(options));

/**
 * offset and limit apply to the combined list as a whole, so its pages do not line up with pages
 * of the separate lists. By default a transaction with the same id in this list and in another
 * shares one cache entry, and a newer fetch of either updates both.
 */
export const PortfolioActivityCombinedDocument = parse(`query portfolioActivityCombined($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    combinedTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityCombinedQuery, PortfolioActivityCombinedQueryVariables>;
/**
 * Paging by offset counts from the start of the list as it is at the time of the request. If a row
 * is added at the front between two requests, the last row of page one can come back as the first
 * of page two, so use id to drop duplicates when joining pages.
 */
export const usePortfolioActivityCombinedQuery = (options?: useQuery.Options<PortfolioActivityCombinedQuery, PortfolioActivityCombinedQueryVariables>) => useQuery(PortfolioActivityCombinedDocument, useHookOptions(options));
export const usePortfolioActivityCombinedLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityCombinedQuery, PortfolioActivityCombinedQueryVariables>) => useLazyQuery(PortfolioActivityCombinedDocument, useHookOptions(options));
export const usePortfolioActivityCombinedSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityCombinedQueryVariables>) => useSuspenseQuery(PortfolioActivityCombinedDocument, useHookOptions(options));

/**
 * The field asked for is cardsTransactions, and the result type uses the same key. Renaming it in
 * the text alone would still compile, because the cast is not checked against the query, and the
 * old key would then read as undefined.
 */
export const PortfolioActivityCardDocument = parse(`query portfolioActivityCard($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    cardsTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityCardQuery, PortfolioActivityCardQueryVariables>;
/**
 * The variables type is tied to this document, so a misspelt variable name in an inline options
 * object is reported at compile time and not first by the server.
 */
export const usePortfolioActivityCardQuery = (options?: useQuery.Options<PortfolioActivityCardQuery, PortfolioActivityCardQueryVariables>) => useQuery(PortfolioActivityCardDocument, useHookOptions(options));
export const usePortfolioActivityCardLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityCardQuery, PortfolioActivityCardQueryVariables>) => useLazyQuery(PortfolioActivityCardDocument, useHookOptions(options));
export const usePortfolioActivityCardSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityCardQueryVariables>) => useSuspenseQuery(PortfolioActivityCardDocument, useHookOptions(options));

/**
 * Takes no filter for a currency or an asset; offset and limit are the sole inputs, so narrowing
 * the swaps further has to happen on the rows received, and a filtered page may then hold fewer
 * rows than limit.
 */
export const PortfolioActivityCustodySwapDocument = parse(`query portfolioActivityCustodySwap($offset: Int!, $limit: Int!) {
  portfolioActivity(offset: $offset, limit: $limit) {
    custodySwapTransactions(offset: $offset, limit: $limit) {
      ...DashboardCryptoTransaction
    }
  }
}
fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<PortfolioActivityCustodySwapQuery, PortfolioActivityCustodySwapQueryVariables>;
/**
 * A page with fewer rows than limit, for example 7 when 20 were asked for, is the usual sign that
 * the end was reached, as the selection includes no total count or next-page flag.
 */
export const usePortfolioActivityCustodySwapQuery = (options?: useQuery.Options<PortfolioActivityCustodySwapQuery, PortfolioActivityCustodySwapQueryVariables>) => useQuery(PortfolioActivityCustodySwapDocument, useHookOptions(options));
export const usePortfolioActivityCustodySwapLazyQuery = (options?: useLazyQuery.Options<PortfolioActivityCustodySwapQuery, PortfolioActivityCustodySwapQueryVariables>) => useLazyQuery(PortfolioActivityCustodySwapDocument, useHookOptions(options));
export const usePortfolioActivityCustodySwapSuspenseQuery = (options?: useSuspenseQuery.Options<PortfolioActivityCustodySwapQueryVariables>) => useSuspenseQuery(PortfolioActivityCustodySwapDocument, useHookOptions(options));

/**
 * Holds the fragment without an operation, so it cannot be run as a query; it fits cache calls
 * such as readFragment, which can then read one transaction by its cache id. The activity
 * documents do not refer to this constant but carry their own copies, so a new row field has to
 * appear in this text, in those nine and in the matching types. Record<string, never> states that
 * the fragment takes no variables.
 */
export const DashboardCryptoTransactionFragmentDoc = parse(`fragment DashboardCryptoTransaction on Transaction {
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
    type
    merchantName
    tradeCrypto
    tradeType
    cardId
  }
}`, { noLocation: true }) as TypedDocumentNode<DashboardCryptoTransactionFragment, Record<string, never>>;
