/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSubscription, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * Each operation below has a pair of types: a Variables type for what the caller sends and a
 * result type for the `data` that comes back. Both are attached to the parsed document further
 * down by a cast, which the compiler doesn't compare with the query text. A field added to one
 * side only would therefore still compile, so the selection set and the types have to change
 * together.
 */
export type CreateWalletMutationVariables = Types.Exact<{
  input: Types.WalletCreationInput;
}>;


/**
 * The payload is a nullable boolean with no wallet object in it, so the Apollo cache gets no
 * wallet data from this mutation. A screen showing the wallet needs a refetch of
 * `btcWalletByOwner` or an equivalent cache update.
 */
export type CreateWalletMutation = { __typename?: 'Mutation', createWallet?: boolean | null };

export type CreateEthWalletMutationVariables = Types.Exact<{
  input: Types.EthWalletCreationInput;
}>;


export type CreateEthWalletMutation = { __typename?: 'Mutation', createEthWallet?: boolean | null };

export type RestoreEthWalletMutationVariables = Types.Exact<{
  input: Types.EthRestoreWalletInput;
}>;


export type RestoreEthWalletMutation = { __typename?: 'Mutation', restoreEthWallet?: boolean | null };

/**
 * The outer `?` matches `$input: BtcMaxSpendableInput`, which has no `!` in the document, so the
 * query is valid with no variables. The create and restore inputs above are required.
 */
export type BtcWalletByOwnerQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.BtcMaxSpendableInput>;
}>;


/**
 * Null is possible at two levels: the wallet itself can be null, and so can fields such as
 * `balance` and `maximumSpendable` inside a wallet that exists. Amounts arrive as strings, so
 * convert them before doing arithmetic; `+` on two of them would concatenate.
 */
export type BtcWalletByOwnerQuery = { __typename?: 'Query', btcWalletByOwner?: { __typename?: 'BtcWallet', id: string, bitgoId?: string | null, bitgoXpub?: string | null, coin: string, balance?: string | null, receiveAddresses?: Array<string> | null, maximumSpendable?: string | null } | null };

export type EthWalletByOwnerQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.EthMaxSpendableInput>;
}>;


export type EthWalletByOwnerQuery = { __typename?: 'Query', ethWalletByOwner?: { __typename?: 'EthWallet', id: string, coin: string, devices?: Array<string> | null, balance?: string | null, receiveAddresses?: Array<string> | null, walletDerivationPath?: string | null, maximumSpendable?: string | null } | null };

export type EthWalletSoftwareKeyQueryVariables = Types.Exact<{
  input: Types.EthWalletSoftwareKeyInput;
}>;


/**
 * When the object is present, `softwareKey`, `initializationVector` and `tag` are non-null, but
 * `cipherAlgorithm` may be null. Code that consumes the key has to handle a response that names no
 * algorithm.
 */
export type EthWalletSoftwareKeyQuery = { __typename?: 'Query', ethWalletSoftwareKey?: { __typename?: 'EthWalletSoftwareKey', softwareKey: string, initializationVector: string, cipherAlgorithm?: string | null, tag: string } | null };

export type CreateTransactionMutationVariables = Types.Exact<{
  input: Types.CreateTransactionInput;
}>;


/**
 * `transaction` is requested without subfields, so the schema treats it as a scalar and its
 * contents are typed only as `Record<string, unknown>`. Narrow each property before use, because
 * the compiler knows nothing about the keys inside.
 */
export type CreateTransactionMutation = { __typename?: 'Mutation', createTransaction?: { __typename?: 'BtcTransactionPrebuild', encryptedPrv: string, transaction: Record<string, unknown>, xpubs: Array<string> } | null };

export type CreateEthTransactionMutationVariables = Types.Exact<{
  input: Types.EthTransactionCreationInput;
}>;


export type CreateEthTransactionMutation = { __typename?: 'Mutation', createEthTransaction?: { __typename?: 'EthTransactionPrebuild', nonce?: string | null, to?: string | null, value?: string | null, data?: string | null, gasPrice?: string | null, gasLimit?: string | null, challenge?: string | null } | null };

export type SendTransactionMutationVariables = Types.Exact<{
  input: Types.SendTransactionInput;
}>;


/**
 * `__typename` is required on the two amounts because the document selects it there explicitly. It
 * is optional on the other objects, where the query text doesn't ask for it and its presence
 * depends on the client adding it.
 */
export type SendTransactionMutation = { __typename?: 'Mutation', sendTransaction?: { __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null } | null };

export type SendEthTransactionMutationVariables = Types.Exact<{
  input: Types.EthTransactionSendInput;
}>;


/**
 * `txId` is nullable, as is the object around it, so a response without GraphQL errors can still
 * lack an id. Check for it before storing or displaying it.
 */
export type SendEthTransactionMutation = { __typename?: 'Mutation', sendEthTransaction?: { __typename?: 'SentEthTransaction', txId?: string | null } | null };

export type RebroadcastEthTransactionMutationVariables = Types.Exact<{
  input: Types.EthTransactionRebroadcastInput;
}>;


/**
 * Same `EthTransactionPrebuild` type as the create mutation, but without `data`, which this
 * operation doesn't select. A value of this type can't stand in where the code reads `data` from a
 * created transaction.
 */
export type RebroadcastEthTransactionMutation = { __typename?: 'Mutation', rebroadcastEthTransaction?: { __typename?: 'EthTransactionPrebuild', nonce?: string | null, to?: string | null, value?: string | null, gasPrice?: string | null, gasLimit?: string | null, challenge?: string | null } | null };

/**
 * An index signature of `never` describes an object with no usable keys: `{}` fits, while `{
 * input: 1 }` is a type error. The other operations without arguments use the same form.
 */
export type GetEthGasPriceQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetEthGasPriceQuery = { __typename?: 'Query', ethGasPrice?: { __typename?: 'EthGasPrice', fast?: number | null, average?: number | null, slow?: number | null } | null };

export type GetBtcFeeEstimateQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetBtcFeeEstimateQuery = { __typename?: 'Query', getBtcFeeEstimate?: { __typename?: 'BtcFeeEstimate', feePerKb?: number | null } | null };

export type BtcVaultBalanceChangedSubscriptionVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Each amount comes both as a number and as a string. JavaScript numbers hold integers exactly
 * only up to 9007199254740991, so the string fields are the ones to use where every digit counts.
 * The Ethereum counterpart offers strings only.
 */
export type BtcVaultBalanceChangedSubscription = { __typename?: 'Subscription', btcVaultBalanceChanged?: { __typename?: 'BtcVaultBalance', balance?: number | null, balanceString?: string | null, confirmedBalance?: number | null, confirmedBalanceString?: string | null, spendableBalance?: number | null, spendableBalanceString?: string | null } | null };

export type EthVaultBalanceChangedSubscriptionVariables = Types.Exact<{ [key: string]: never; }>;


export type EthVaultBalanceChangedSubscription = { __typename?: 'Subscription', ethVaultBalanceChanged?: { __typename?: 'EthVaultBalance', balance?: string | null, spendableBalance?: string | null } | null };

/**
 * `parse` runs once when the module loads, so the document is one constant object shared by every
 * render, and a syntax error would throw on import. It checks syntax only; an unknown field would
 * surface when the server validates the request. `noLocation` leaves source positions out of the
 * syntax tree, so nothing may rely on `loc` being there.
 */
export const CreateWalletDocument = parse(`mutation createWallet($input: WalletCreationInput!) {
  createWallet(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<CreateWalletMutation, CreateWalletMutationVariables>;
/**
 * Rendering a component with a mutation hook sends nothing. The hook returns a mutate function and
 * a result object, and the request starts when that function is called, which is also where
 * `variables` can be supplied. That is why `options` can be left out although the mutation
 * requires `$input`.
 */
export const useCreateWalletMutation = (options?: useMutation.Options<CreateWalletMutation, CreateWalletMutationVariables>) => useMutation(CreateWalletDocument, useHookOptions(options));

export const CreateEthWalletDocument = parse(`mutation createEthWallet($input: EthWalletCreationInput!) {
  createEthWallet(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<CreateEthWalletMutation, CreateEthWalletMutationVariables>;
export const useCreateEthWalletMutation = (options?: useMutation.Options<CreateEthWalletMutation, CreateEthWalletMutationVariables>) => useMutation(CreateEthWalletDocument, useHookOptions(options));

export const RestoreEthWalletDocument = parse(`mutation restoreEthWallet($input: EthRestoreWalletInput!) {
  restoreEthWallet(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<RestoreEthWalletMutation, RestoreEthWalletMutationVariables>;
export const useRestoreEthWalletMutation = (options?: useMutation.Options<RestoreEthWalletMutation, RestoreEthWalletMutationVariables>) => useMutation(RestoreEthWalletDocument, useHookOptions(options));

/**
 * `$input` feeds only `maximumSpendable`; the wallet lookup itself takes no argument. With
 * Apollo's default cache keys, each distinct input gets its own `maximumSpendable` entry on the
 * wallet, while `balance` and the other fields are shared and overwritten by the latest response.
 * Selecting `id` is what lets the cache recognise the same wallet across queries.
 */
export const BtcWalletByOwnerDocument = parse(`query btcWalletByOwner($input: BtcMaxSpendableInput) {
  btcWalletByOwner {
    id
    bitgoId
    bitgoXpub
    coin
    balance
    receiveAddresses
    maximumSpendable(input: $input)
  }
}`, { noLocation: true }) as TypedDocumentNode<BtcWalletByOwnerQuery, BtcWalletByOwnerQueryVariables>;
export const useBtcWalletByOwnerQuery = (options?: useQuery.Options<BtcWalletByOwnerQuery, BtcWalletByOwnerQueryVariables>) => useQuery(BtcWalletByOwnerDocument, useHookOptions(options));
/**
 * The lazy form waits until its execute function is called, which suits a maximum that depends on
 * values the user is still entering.
 */
export const useBtcWalletByOwnerLazyQuery = (options?: useLazyQuery.Options<BtcWalletByOwnerQuery, BtcWalletByOwnerQueryVariables>) => useLazyQuery(BtcWalletByOwnerDocument, useHookOptions(options));
/**
 * The suspense form suspends the component while loading, so it needs a `Suspense` boundary above
 * it. Under the default error policy, failures are thrown to the nearest error boundary instead of
 * being returned. Its options type takes only the variables type, unlike the other query hooks.
 */
export const useBtcWalletByOwnerSuspenseQuery = (options?: useSuspenseQuery.Options<BtcWalletByOwnerQueryVariables>) => useSuspenseQuery(BtcWalletByOwnerDocument, useHookOptions(options));

export const EthWalletByOwnerDocument = parse(`query ethWalletByOwner($input: EthMaxSpendableInput) {
  ethWalletByOwner {
    id
    coin
    devices
    balance
    receiveAddresses
    walletDerivationPath
    maximumSpendable(input: $input)
  }
}`, { noLocation: true }) as TypedDocumentNode<EthWalletByOwnerQuery, EthWalletByOwnerQueryVariables>;
export const useEthWalletByOwnerQuery = (options?: useQuery.Options<EthWalletByOwnerQuery, EthWalletByOwnerQueryVariables>) => useQuery(EthWalletByOwnerDocument, useHookOptions(options));
export const useEthWalletByOwnerLazyQuery = (options?: useLazyQuery.Options<EthWalletByOwnerQuery, EthWalletByOwnerQueryVariables>) => useLazyQuery(EthWalletByOwnerDocument, useHookOptions(options));
export const useEthWalletByOwnerSuspenseQuery = (options?: useSuspenseQuery.Options<EthWalletByOwnerQueryVariables>) => useSuspenseQuery(EthWalletByOwnerDocument, useHookOptions(options));

/**
 * `$input` is non-null here, unlike in the two wallet queries, so a request without it fails
 * validation on the server. The selection has no `id`, so by default Apollo keeps the result under
 * the query field and its arguments instead of as a separate entity.
 */
export const EthWalletSoftwareKeyDocument = parse(`query ethWalletSoftwareKey($input: EthWalletSoftwareKeyInput!) {
  ethWalletSoftwareKey(input: $input) {
    softwareKey
    initializationVector
    cipherAlgorithm
    tag
  }
}`, { noLocation: true }) as TypedDocumentNode<EthWalletSoftwareKeyQuery, EthWalletSoftwareKeyQueryVariables>;
export const useEthWalletSoftwareKeyQuery = (options?: useQuery.Options<EthWalletSoftwareKeyQuery, EthWalletSoftwareKeyQueryVariables>) => useQuery(EthWalletSoftwareKeyDocument, useHookOptions(options));
/**
 * Useful when the input isn't known at render time, since the required value can be passed to the
 * execute function.
 */
export const useEthWalletSoftwareKeyLazyQuery = (options?: useLazyQuery.Options<EthWalletSoftwareKeyQuery, EthWalletSoftwareKeyQueryVariables>) => useLazyQuery(EthWalletSoftwareKeyDocument, useHookOptions(options));
export const useEthWalletSoftwareKeySuspenseQuery = (options?: useSuspenseQuery.Options<EthWalletSoftwareKeyQueryVariables>) => useSuspenseQuery(EthWalletSoftwareKeyDocument, useHookOptions(options));

export const CreateTransactionDocument = parse(`mutation createTransaction($input: CreateTransactionInput!) {
  createTransaction(input: $input) {
    encryptedPrv
    transaction
    xpubs
  }
}`, { noLocation: true }) as TypedDocumentNode<CreateTransactionMutation, CreateTransactionMutationVariables>;
export const useCreateTransactionMutation = (options?: useMutation.Options<CreateTransactionMutation, CreateTransactionMutationVariables>) => useMutation(CreateTransactionDocument, useHookOptions(options));

export const CreateEthTransactionDocument = parse(`mutation createEthTransaction($input: EthTransactionCreationInput!) {
  createEthTransaction(input: $input) {
    nonce
    to
    value
    data
    gasPrice
    gasLimit
    challenge
  }
}`, { noLocation: true }) as TypedDocumentNode<CreateEthTransactionMutation, CreateEthTransactionMutationVariables>;
export const useCreateEthTransactionMutation = (options?: useMutation.Options<CreateEthTransactionMutation, CreateEthTransactionMutationVariables>) => useMutation(CreateEthTransactionDocument, useHookOptions(options));

/**
 * The string holds two definitions, the mutation and the fragment it spreads, so the document is
 * complete without importing the fragment. Because `id` is selected, a returned transaction
 * updates a cached one with the same id under default normalisation. A new transaction isn't added
 * to cached lists by that alone; this takes a refetch or an `update` function.
 */
export const SendTransactionDocument = parse(`mutation sendTransaction($input: SendTransactionInput!) {
  sendTransaction(input: $input) {
    ...DashboardCryptoTransaction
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
}`, { noLocation: true }) as TypedDocumentNode<SendTransactionMutation, SendTransactionMutationVariables>;
export const useSendTransactionMutation = (options?: useMutation.Options<SendTransactionMutation, SendTransactionMutationVariables>) => useMutation(SendTransactionDocument, useHookOptions(options));

export const SendEthTransactionDocument = parse(`mutation sendEthTransaction($input: EthTransactionSendInput!) {
  sendEthTransaction(input: $input) {
    txId
  }
}`, { noLocation: true }) as TypedDocumentNode<SendEthTransactionMutation, SendEthTransactionMutationVariables>;
export const useSendEthTransactionMutation = (options?: useMutation.Options<SendEthTransactionMutation, SendEthTransactionMutationVariables>) => useMutation(SendEthTransactionDocument, useHookOptions(options));

export const RebroadcastEthTransactionDocument = parse(`mutation rebroadcastEthTransaction($input: EthTransactionRebroadcastInput!) {
  rebroadcastEthTransaction(input: $input) {
    nonce
    to
    value
    gasPrice
    gasLimit
    challenge
  }
}`, { noLocation: true }) as TypedDocumentNode<RebroadcastEthTransactionMutation, RebroadcastEthTransactionMutationVariables>;
export const useRebroadcastEthTransactionMutation = (options?: useMutation.Options<RebroadcastEthTransactionMutation, RebroadcastEthTransactionMutationVariables>) => useMutation(RebroadcastEthTransactionDocument, useHookOptions(options));

/**
 * The operation is named `getEthGasPrice`, but the field is `ethGasPrice`. Read the result from
 * `data.ethGasPrice`, and use the operation name where Apollo expects one, as in `refetchQueries`.
 */
export const GetEthGasPriceDocument = parse(`query getEthGasPrice {
  ethGasPrice {
    fast
    average
    slow
  }
}`, { noLocation: true }) as TypedDocumentNode<GetEthGasPriceQuery, GetEthGasPriceQueryVariables>;
export const useGetEthGasPriceQuery = (options?: useQuery.Options<GetEthGasPriceQuery, GetEthGasPriceQueryVariables>) => useQuery(GetEthGasPriceDocument, useHookOptions(options));
export const useGetEthGasPriceLazyQuery = (options?: useLazyQuery.Options<GetEthGasPriceQuery, GetEthGasPriceQueryVariables>) => useLazyQuery(GetEthGasPriceDocument, useHookOptions(options));
export const useGetEthGasPriceSuspenseQuery = (options?: useSuspenseQuery.Options<GetEthGasPriceQueryVariables>) => useSuspenseQuery(GetEthGasPriceDocument, useHookOptions(options));

/**
 * Here the operation and the root field share one name, so the value is at
 * `data.getBtcFeeEstimate.feePerKb`, with null possible at both steps.
 */
export const GetBtcFeeEstimateDocument = parse(`query getBtcFeeEstimate {
  getBtcFeeEstimate {
    feePerKb
  }
}`, { noLocation: true }) as TypedDocumentNode<GetBtcFeeEstimateQuery, GetBtcFeeEstimateQueryVariables>;
export const useGetBtcFeeEstimateQuery = (options?: useQuery.Options<GetBtcFeeEstimateQuery, GetBtcFeeEstimateQueryVariables>) => useQuery(GetBtcFeeEstimateDocument, useHookOptions(options));
export const useGetBtcFeeEstimateLazyQuery = (options?: useLazyQuery.Options<GetBtcFeeEstimateQuery, GetBtcFeeEstimateQueryVariables>) => useLazyQuery(GetBtcFeeEstimateDocument, useHookOptions(options));
export const useGetBtcFeeEstimateSuspenseQuery = (options?: useSuspenseQuery.Options<GetBtcFeeEstimateQueryVariables>) => useSuspenseQuery(GetBtcFeeEstimateDocument, useHookOptions(options));

/**
 * The payload is a `BtcVaultBalance` without an `id`, not the `BtcWallet` returned by the wallet
 * query. By default an event therefore doesn't change the cached wallet's `balance`; a consumer
 * has to read the event itself, write it to the cache or refetch.
 */
export const BtcVaultBalanceChangedDocument = parse(`subscription btcVaultBalanceChanged {
  btcVaultBalanceChanged {
    balance
    balanceString
    confirmedBalance
    confirmedBalanceString
    spendableBalance
    spendableBalanceString
  }
}`, { noLocation: true }) as TypedDocumentNode<BtcVaultBalanceChangedSubscription, BtcVaultBalanceChangedSubscriptionVariables>;
/**
 * The subscription is active while the component is mounted and ends on unmount. `data` holds the
 * latest event and is undefined until the first arrives, so an initial balance has to come from
 * elsewhere, such as the wallet query.
 */
export const useBtcVaultBalanceChangedSubscription = (options?: useSubscription.Options<BtcVaultBalanceChangedSubscription, BtcVaultBalanceChangedSubscriptionVariables>) => useSubscription(BtcVaultBalanceChangedDocument, useHookOptions(options));

/**
 * Carries fewer figures than the Bitcoin event: there is no confirmed balance, so code shared
 * between the two can't assume one. Both amounts are nullable strings.
 */
export const EthVaultBalanceChangedDocument = parse(`subscription ethVaultBalanceChanged {
  ethVaultBalanceChanged {
    balance
    spendableBalance
  }
}`, { noLocation: true }) as TypedDocumentNode<EthVaultBalanceChangedSubscription, EthVaultBalanceChangedSubscriptionVariables>;
export const useEthVaultBalanceChangedSubscription = (options?: useSubscription.Options<EthVaultBalanceChangedSubscription, EthVaultBalanceChangedSubscriptionVariables>) => useSubscription(EthVaultBalanceChangedDocument, useHookOptions(options));
