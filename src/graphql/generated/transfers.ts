/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSubscription, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * Gives React components typed Apollo hooks for receive addresses, whitelisted addresses,
 * withdrawals, transfers, exchange rates, swaps and Lightning invoices. Each operation has a
 * variables type, a result type, a document parsed once when the module loads, and hooks that hand
 * the document to Apollo along with the caller's options, passed through useHookOptions. Text and
 * types are tied together only by the cast on each document, so the compiler can't notice if they
 * disagree. Withdrawals and transfers are split into initiate mutations, which return a
 * challengeId with an expiry, and confirm mutations, which return a nullable boolean. Running the
 * codegen again overwrites manual edits.
 */
export type GenerateReceiveAddressMutationVariables = Types.Exact<{
  walletId: Types.Scalars['ID']['input'];
  /**
   * Mirrors `$chain: Int`, which has no `!`. Leaving the key out makes GraphQL treat the chain
   * argument as not given, which a server may tell apart from an explicit null, so { walletId:
   * 'w1' } and { walletId: 'w1', chain: null } need not mean the same.
   */
  chain?: Types.InputMaybe<Types.Scalars['Int']['input']>;
}>;


/**
 * The address is a bare string that may also be null or undefined, so a caller needs a check
 * before showing or copying it.
 */
export type GenerateReceiveAddressMutation = { __typename?: 'Mutation', generateReceiveAddress?: string | null };

/**
 * Callers nest the payload under one `input` key to match the single `$input` variable: { input: {
 * ... } }, not the fields themselves.
 */
export type CreateWhitelistedAddressMutationVariables = Types.Exact<{
  input: Types.CreateWhitelistedAddress;
}>;


/**
 * Each field of the created record may be null, strigaWhitelistId included, so code that passes
 * the id on has to test it first.
 */
export type CreateWhitelistedAddressMutation = { __typename?: 'Mutation', createWhitelistedAddress?: { __typename?: 'WhitelistedAddress', strigaWhitelistId?: string | null, strigaUserId?: string | null, address?: string | null, currency?: string | null, status?: string | null, label?: string | null, internal?: boolean | null, network?: string | null, targetAccountId?: string | null } | null };

/**
 * A string index of never means that no variable can be set: a key with a value fails to
 * type-check.
 */
export type GetWhitelistedAddressQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Holds one record or null, not a list. Unlike the create result it has no status, internal or
 * targetAccountId, and network is an object with a name instead of a string, so the two shapes
 * can't stand in for each other.
 */
export type GetWhitelistedAddressQuery = { __typename?: 'Query', getWhitelistedAddress?: { __typename?: 'WhitelistedAddressRecord', owner?: string | null, strigaWhitelistId?: string | null, strigaUserId?: string | null, address?: string | null, currency?: string | null, label?: string | null, network?: { __typename?: 'BlockchainNetwork', name?: string | null } | null } | null };

export type GetOnchainWithdrawalFeeEstimateV2QueryVariables = Types.Exact<{
  input: Types.GetFeeEstimateInput;
}>;


/**
 * Amounts and rates arrive as strings and must be converted before arithmetic: '0.1' + '0.2' gives
 * '0.10.2'. Only appliedFeeCents and appliedFeeBps are numbers. The fixed and percentage details
 * can each be null on their own.
 */
export type GetOnchainWithdrawalFeeEstimateV2Query = { __typename?: 'Query', getOnchainWithdrawalFeeEstimateV2?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null };

export type InitiateBitcoinWithdrawalMutationVariables = Types.Exact<{
  input: Types.InitiateCryptoWithdrawal;
}>;


/**
 * challengeId and challengeExpiresAt are non-null whenever the outer object is present, so one
 * check on initiateBitcoinWithdrawal covers both. The expiry is a string and needs parsing before
 * it is compared with a clock.
 */
export type InitiateBitcoinWithdrawalMutation = { __typename?: 'Mutation', initiateBitcoinWithdrawal?: { __typename?: 'CryptoWithdrawal', challengeId: string, challengeExpiresAt: string, value?: string | null, fee?: string | null, sourceAddress?: string | null, destinationAddress?: string | null, exchangeRate?: string | null, currency?: string | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null } | null };

export type InitiateEthereumWithdrawalMutationVariables = Types.Exact<{
  input: Types.InitiateCryptoWithdrawal;
}>;


/**
 * Differs from the Bitcoin result only in the key under data, so one component can take the inner
 * CryptoWithdrawal of either once it is unwrapped.
 */
export type InitiateEthereumWithdrawalMutation = { __typename?: 'Mutation', initiateEthereumWithdrawal?: { __typename?: 'CryptoWithdrawal', challengeId: string, challengeExpiresAt: string, value?: string | null, fee?: string | null, sourceAddress?: string | null, destinationAddress?: string | null, exchangeRate?: string | null, currency?: string | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null } | null };

export type InitiateUsdcWithdrawalMutationVariables = Types.Exact<{
  input: Types.InitiateCryptoWithdrawal;
}>;


/**
 * The type name is cased Usdc, but the data key keeps the schema's capitals:
 * data.initiateUSDCWithdrawal.
 */
export type InitiateUsdcWithdrawalMutation = { __typename?: 'Mutation', initiateUSDCWithdrawal?: { __typename?: 'CryptoWithdrawal', challengeId: string, challengeExpiresAt: string, value?: string | null, fee?: string | null, sourceAddress?: string | null, destinationAddress?: string | null, exchangeRate?: string | null, currency?: string | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null } | null };

export type InitiateLightningWithdrawalMutationVariables = Types.Exact<{
  input: Types.InitiateLightningWithdrawalInput;
}>;


/**
 * Lacks the value, fee, sourceAddress and destinationAddress of the CryptoWithdrawal results, so
 * the cost can only be read from feeEstimate. isIntraTransaction can be null as well as false, and
 * a truthiness test merges the two.
 */
export type InitiateLightningWithdrawalMutation = { __typename?: 'Mutation', initiateLightningWithdrawal?: { __typename?: 'LightningWithdrawal', challengeId: string, challengeExpiresAt: string, exchangeRate?: string | null, currency?: string | null, isIntraTransaction?: boolean | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null } | null };

export type InitiateSepaTransferMutationVariables = Types.Exact<{
  input: Types.InitiateSepaTransfer;
}>;


/**
 * Offers a single fee string and no feeEstimate, exchangeRate or currency, so a fee breakdown
 * written for the crypto results has nothing to show here.
 */
export type InitiateSepaTransferMutation = { __typename?: 'Mutation', initiateSepaTransfer?: { __typename?: 'SepaTransfer', challengeId: string, challengeExpiresAt: string, value?: string | null, fee?: string | null, sourceAddress?: string | null, destinationAddress?: string | null } | null };

/**
 * The confirm operations all take ConfirmOtpTransfer. The compiler therefore can't notice a
 * challenge being confirmed through the wrong hook; the caller has to remember which initiate
 * mutation produced it.
 */
export type ConfirmBitcoinWithdrawalMutationVariables = Types.Exact<{
  input: Types.ConfirmOtpTransfer;
}>;


/**
 * Three outcomes can reach the caller: true, false and null. Comparing with `=== true` keeps null
 * from being read as success, while `!== false` would let it through.
 */
export type ConfirmBitcoinWithdrawalMutation = { __typename?: 'Mutation', confirmBitcoinWithdrawal?: boolean | null };

export type ConfirmEthereumWithdrawalMutationVariables = Types.Exact<{
  input: Types.ConfirmOtpTransfer;
}>;


export type ConfirmEthereumWithdrawalMutation = { __typename?: 'Mutation', confirmEthereumWithdrawal?: boolean | null };

export type ConfirmUsdcWithdrawalMutationVariables = Types.Exact<{
  input: Types.ConfirmOtpTransfer;
}>;


/**
 * Read as data.confirmUSDCWithdrawal, with the same capitals as the initiate key.
 */
export type ConfirmUsdcWithdrawalMutation = { __typename?: 'Mutation', confirmUSDCWithdrawal?: boolean | null };

export type ConfirmLightningWithdrawalMutationVariables = Types.Exact<{
  input: Types.ConfirmOtpTransfer;
}>;


export type ConfirmLightningWithdrawalMutation = { __typename?: 'Mutation', confirmLightningWithdrawal?: boolean | null };

export type ConfirmSepaTransferMutationVariables = Types.Exact<{
  input: Types.ConfirmOtpTransfer;
}>;


export type ConfirmSepaTransferMutation = { __typename?: 'Mutation', confirmSepaTransfer?: boolean | null };

export type GetStrigaExchangeRatesQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Each pair is a separate nullable object, so BTCEUR may be present while BTCUSDC is null. buy,
 * sell and price are strings; timestamp is a number.
 */
export type GetStrigaExchangeRatesQuery = { __typename?: 'Query', strigaExchangeRates?: { __typename?: 'StrigaExchangeRates', BTCEUR?: { __typename?: 'StrigaExchangeRate', buy?: string | null, currency?: string | null, price?: string | null, sell?: string | null, timestamp?: number | null } | null, ETHEUR?: { __typename?: 'StrigaExchangeRate', buy?: string | null, currency?: string | null, price?: string | null, sell?: string | null, timestamp?: number | null } | null, USDCEUR?: { __typename?: 'StrigaExchangeRate', buy?: string | null, currency?: string | null, price?: string | null, sell?: string | null, timestamp?: number | null } | null, BTCUSDC?: { __typename?: 'StrigaExchangeRate', buy?: string | null, currency?: string | null, price?: string | null, sell?: string | null, timestamp?: number | null } | null } | null };

export type CreateStrigaSwapMutationVariables = Types.Exact<{
  input: Types.CreateStrigaSwapInput;
}>;


/**
 * debit and credit hang below order, which may itself be null, so a reader goes through
 * createStrigaSwap?.order?.debit?.amount. amountFloat is a string in spite of its name. Only id is
 * sure to be there when the swap object is.
 */
export type CreateStrigaSwapMutation = { __typename?: 'Mutation', createStrigaSwap?: { __typename?: 'StrigaSwap', id: string, status?: string | null, datetime?: string | null, order?: { __typename?: 'StrigaSwapOrder', id?: string | null, price?: string | null, type?: string | null, ticker?: string | null, debit?: { __typename?: 'SwapAmount', currency?: string | null, amountFloat?: string | null, amount?: string | null } | null, credit?: { __typename?: 'SwapAmount', currency?: string | null, amountFloat?: string | null, amount?: string | null } | null } | null, balanceBefore?: { __typename?: 'SwapBalance', amount?: string | null, currency?: string | null } | null, balanceAfter?: { __typename?: 'SwapBalance', amount?: string | null, currency?: string | null } | null } | null };

export type GetLightningInvoiceMutationVariables = Types.Exact<{
  input: Types.GenerateLnInvoiceInput;
}>;


/**
 * The type takes its name from the operation, getLightningInvoice, but the data key comes from the
 * schema field it calls, so the result is read as data.generateLnInvoice. Within it, invoice is
 * the one field that can't be null.
 */
export type GetLightningInvoiceMutation = { __typename?: 'Mutation', generateLnInvoice?: { __typename?: 'LightningInvoice', id?: string | null, description?: string | null, amount?: string | null, invoice: string, expiry?: number | null } | null };

/**
 * No filter can be sent with this subscription, so narrowing to one payment is left to the code
 * that receives the events.
 */
export type OnLightningTransactionUpdatedSubscriptionVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Describes one event, not a history. txId, lnInvoice and paymentHash may each be null, so
 * matching an event to a pending payment needs a non-null check first: null === null would pair
 * two unrelated ones.
 */
export type OnLightningTransactionUpdatedSubscription = { __typename?: 'Subscription', onLightningTransactionUpdated?: { __typename?: 'LightningTransactionUpdate', owner?: string | null, txId?: string | null, status?: string | null, lnInvoice?: string | null, paymentHash?: string | null, isLightningIntra?: boolean | null } | null };

/**
 * Has the same shape as the fee object in the estimate query and in the four crypto and Lightning
 * withdrawal results, so one function typed with it accepts the fee from each of them once null is
 * ruled out.
 */
export type FeeEstimateFragment = { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null };

/**
 * parse throws on a syntax error, and as this runs at import time, a broken document would stop
 * the whole module from loading, not just its own hook. noLocation leaves source positions out of
 * the syntax tree.
 */
export const GenerateReceiveAddressDocument = parse(`mutation generateReceiveAddress($walletId: ID!, $chain: Int) {
  generateReceiveAddress(walletId: $walletId, chain: $chain)
}`, { noLocation: true }) as TypedDocumentNode<GenerateReceiveAddressMutation, GenerateReceiveAddressMutationVariables>;
/**
 * Rendering sends nothing: Apollo returns a [mutate, result] pair and the request goes out when
 * mutate is called. React's hook rules apply, so call this unconditionally from a component or
 * another hook.
 */
export const useGenerateReceiveAddressMutation = (options?: useMutation.Options<GenerateReceiveAddressMutation, GenerateReceiveAddressMutationVariables>) => useMutation(GenerateReceiveAddressDocument, useHookOptions(options));

/**
 * A field added to this text has to be added to CreateWhitelistedAddressMutation too. The cast
 * hides a mismatch, and a field that is typed but not selected would read as undefined at run
 * time.
 */
export const CreateWhitelistedAddressDocument = parse(`mutation createWhitelistedAddress($input: CreateWhitelistedAddress!) {
  createWhitelistedAddress(input: $input) {
    strigaWhitelistId
    strigaUserId
    address
    currency
    status
    label
    internal
    network
    targetAccountId
  }
}`, { noLocation: true }) as TypedDocumentNode<CreateWhitelistedAddressMutation, CreateWhitelistedAddressMutationVariables>;
/**
 * The created record has another type than the one getWhitelistedAddress returns, so a cached
 * query result doesn't pick it up by itself; refetch the query or update the cache.
 */
export const useCreateWhitelistedAddressMutation = (options?: useMutation.Options<CreateWhitelistedAddressMutation, CreateWhitelistedAddressMutationVariables>) => useMutation(CreateWhitelistedAddressDocument, useHookOptions(options));

/**
 * network needs its own selection set because it is an object here. A bare `network`, as in the
 * mutation above, would fail validation.
 */
export const GetWhitelistedAddressDocument = parse(`query getWhitelistedAddress {
  getWhitelistedAddress {
    owner
    strigaWhitelistId
    strigaUserId
    address
    currency
    label
    network {
      name
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetWhitelistedAddressQuery, GetWhitelistedAddressQueryVariables>;
/**
 * Starts the request as the component renders. data is undefined until the answer is in, so both
 * data and the nullable record inside it need a check.
 */
export const useGetWhitelistedAddressQuery = (options?: useQuery.Options<GetWhitelistedAddressQuery, GetWhitelistedAddressQueryVariables>) => useQuery(GetWhitelistedAddressDocument, useHookOptions(options));
/**
 * Waits for the returned execute function to be called before asking the server, which suits a
 * lookup tied to a click.
 */
export const useGetWhitelistedAddressLazyQuery = (options?: useLazyQuery.Options<GetWhitelistedAddressQuery, GetWhitelistedAddressQueryVariables>) => useLazyQuery(GetWhitelistedAddressDocument, useHookOptions(options));
/**
 * Suspends the component until data is there, so it needs a Suspense boundary above it; errors go
 * by default to an error boundary. Its Options type takes only the variables, unlike the
 * two-parameter types of the other query hooks.
 */
export const useGetWhitelistedAddressSuspenseQuery = (options?: useSuspenseQuery.Options<GetWhitelistedAddressQueryVariables>) => useSuspenseQuery(GetWhitelistedAddressDocument, useHookOptions(options));

/**
 * The fragment has to travel in the same document as the spread, because a server rejects
 * `...FeeEstimate` with no definition beside it. Plain parse doesn't combine documents, so the
 * text is repeated in each operation that uses it, and a change to one copy has to be made in all
 * of them.
 */
export const GetOnchainWithdrawalFeeEstimateV2Document = parse(`query getOnchainWithdrawalFeeEstimateV2($input: GetFeeEstimateInput!) {
  getOnchainWithdrawalFeeEstimateV2(input: $input) {
    ...FeeEstimate
  }
}
fragment FeeEstimate on StrigaFeeEstimate {
  totalFee
  networkFee
  ourFee
  theirFee
  feeCurrency
  gasLimit
  gasPrice
  feePerByte
  fixedFeeDetails {
    amount
    exchangeRate
    appliedFeeCents
  }
  percentageFeeDetails {
    amount
    appliedFeeBps
  }
}`, { noLocation: true }) as TypedDocumentNode<GetOnchainWithdrawalFeeEstimateV2Query, GetOnchainWithdrawalFeeEstimateV2QueryVariables>;
/**
 * The required input goes in options.variables, though the signature lets a call without options
 * compile. Apollo compares variables by content, so a fresh but equal input object on each render
 * doesn't refetch, while a changed value inside it does.
 */
export const useGetOnchainWithdrawalFeeEstimateV2Query = (options?: useQuery.Options<GetOnchainWithdrawalFeeEstimateV2Query, GetOnchainWithdrawalFeeEstimateV2QueryVariables>) => useQuery(GetOnchainWithdrawalFeeEstimateV2Document, useHookOptions(options));
/**
 * Lets a form ask for the fee once its input is complete, by handing the variables to the execute
 * function.
 */
export const useGetOnchainWithdrawalFeeEstimateV2LazyQuery = (options?: useLazyQuery.Options<GetOnchainWithdrawalFeeEstimateV2Query, GetOnchainWithdrawalFeeEstimateV2QueryVariables>) => useLazyQuery(GetOnchainWithdrawalFeeEstimateV2Document, useHookOptions(options));
/**
 * A changed input suspends again, so the fallback replaces what the boundary encloses unless the
 * update is wrapped in a transition.
 */
export const useGetOnchainWithdrawalFeeEstimateV2SuspenseQuery = (options?: useSuspenseQuery.Options<GetOnchainWithdrawalFeeEstimateV2QueryVariables>) => useSuspenseQuery(GetOnchainWithdrawalFeeEstimateV2Document, useHookOptions(options));

/**
 * Selects both a plain fee string and the feeEstimate breakdown. They are separate nullable
 * fields, so one may be there without the other.
 */
export const InitiateBitcoinWithdrawalDocument = parse(`mutation initiateBitcoinWithdrawal($input: InitiateCryptoWithdrawal!) {
  initiateBitcoinWithdrawal(input: $input) {
    challengeId
    challengeExpiresAt
    value
    fee
    sourceAddress
    destinationAddress
    exchangeRate
    currency
    feeEstimate {
      ...FeeEstimate
    }
  }
}
fragment FeeEstimate on StrigaFeeEstimate {
  totalFee
  networkFee
  ourFee
  theirFee
  feeCurrency
  gasLimit
  gasPrice
  feePerByte
  fixedFeeDetails {
    amount
    exchangeRate
    appliedFeeCents
  }
  percentageFeeDetails {
    amount
    appliedFeeBps
  }
}`, { noLocation: true }) as TypedDocumentNode<InitiateBitcoinWithdrawalMutation, InitiateBitcoinWithdrawalMutationVariables>;
/**
 * Apollo deduplicates queries but not mutations: two quick calls of mutate send two requests. The
 * loading flag in the result can be used to block the second.
 */
export const useInitiateBitcoinWithdrawalMutation = (options?: useMutation.Options<InitiateBitcoinWithdrawalMutation, InitiateBitcoinWithdrawalMutationVariables>) => useMutation(InitiateBitcoinWithdrawalDocument, useHookOptions(options));

/**
 * The CryptoWithdrawal fields are not in a fragment, so a field wanted for Bitcoin, Ethereum and
 * USDC alike has to be added to each of the three documents.
 */
export const InitiateEthereumWithdrawalDocument = parse(`mutation initiateEthereumWithdrawal($input: InitiateCryptoWithdrawal!) {
  initiateEthereumWithdrawal(input: $input) {
    challengeId
    challengeExpiresAt
    value
    fee
    sourceAddress
    destinationAddress
    exchangeRate
    currency
    feeEstimate {
      ...FeeEstimate
    }
  }
}
fragment FeeEstimate on StrigaFeeEstimate {
  totalFee
  networkFee
  ourFee
  theirFee
  feeCurrency
  gasLimit
  gasPrice
  feePerByte
  fixedFeeDetails {
    amount
    exchangeRate
    appliedFeeCents
  }
  percentageFeeDetails {
    amount
    appliedFeeBps
  }
}`, { noLocation: true }) as TypedDocumentNode<InitiateEthereumWithdrawalMutation, InitiateEthereumWithdrawalMutationVariables>;
/**
 * By default the promise from mutate rejects on a network or GraphQL error, so awaiting it needs a
 * catch.
 */
export const useInitiateEthereumWithdrawalMutation = (options?: useMutation.Options<InitiateEthereumWithdrawalMutation, InitiateEthereumWithdrawalMutationVariables>) => useMutation(InitiateEthereumWithdrawalDocument, useHookOptions(options));

/**
 * GraphQL names are case-sensitive, so the field keeps the schema's USDC even though the constants
 * around it say Usdc.
 */
export const InitiateUsdcWithdrawalDocument = parse(`mutation initiateUSDCWithdrawal($input: InitiateCryptoWithdrawal!) {
  initiateUSDCWithdrawal(input: $input) {
    challengeId
    challengeExpiresAt
    value
    fee
    sourceAddress
    destinationAddress
    exchangeRate
    currency
    feeEstimate {
      ...FeeEstimate
    }
  }
}
fragment FeeEstimate on StrigaFeeEstimate {
  totalFee
  networkFee
  ourFee
  theirFee
  feeCurrency
  gasLimit
  gasPrice
  feePerByte
  fixedFeeDetails {
    amount
    exchangeRate
    appliedFeeCents
  }
  percentageFeeDetails {
    amount
    appliedFeeBps
  }
}`, { noLocation: true }) as TypedDocumentNode<InitiateUsdcWithdrawalMutation, InitiateUsdcWithdrawalMutationVariables>;
/**
 * Variables may be given here or to mutate, and those passed to mutate win. The merge is shallow:
 * a second `input` replaces the first one whole, not field by field.
 */
export const useInitiateUsdcWithdrawalMutation = (options?: useMutation.Options<InitiateUsdcWithdrawalMutation, InitiateUsdcWithdrawalMutationVariables>) => useMutation(InitiateUsdcWithdrawalDocument, useHookOptions(options));

/**
 * `$input` has a type of its own here, so a payload built for the on-chain mutations can't be
 * assumed to fit.
 */
export const InitiateLightningWithdrawalDocument = parse(`mutation initiateLightningWithdrawal($input: InitiateLightningWithdrawalInput!) {
  initiateLightningWithdrawal(input: $input) {
    challengeId
    challengeExpiresAt
    exchangeRate
    currency
    isIntraTransaction
    feeEstimate {
      ...FeeEstimate
    }
  }
}
fragment FeeEstimate on StrigaFeeEstimate {
  totalFee
  networkFee
  ourFee
  theirFee
  feeCurrency
  gasLimit
  gasPrice
  feePerByte
  fixedFeeDetails {
    amount
    exchangeRate
    appliedFeeCents
  }
  percentageFeeDetails {
    amount
    appliedFeeBps
  }
}`, { noLocation: true }) as TypedDocumentNode<InitiateLightningWithdrawalMutation, InitiateLightningWithdrawalMutationVariables>;
/**
 * data stays in the result until the next call or reset(), so a screen reused for a second payment
 * should clear it before showing a challenge again.
 */
export const useInitiateLightningWithdrawalMutation = (options?: useMutation.Options<InitiateLightningWithdrawalMutation, InitiateLightningWithdrawalMutationVariables>) => useMutation(InitiateLightningWithdrawalDocument, useHookOptions(options));

/**
 * Carries no FeeEstimate definition because nothing in the selection spreads it; an unused
 * fragment would itself fail validation.
 */
export const InitiateSepaTransferDocument = parse(`mutation initiateSepaTransfer($input: InitiateSepaTransfer!) {
  initiateSepaTransfer(input: $input) {
    challengeId
    challengeExpiresAt
    value
    fee
    sourceAddress
    destinationAddress
  }
}`, { noLocation: true }) as TypedDocumentNode<InitiateSepaTransferMutation, InitiateSepaTransferMutationVariables>;
/**
 * The challengeId is held in this hook's result state and is lost on unmount, unless the caller
 * passes it on to the step that confirms.
 */
export const useInitiateSepaTransferMutation = (options?: useMutation.Options<InitiateSepaTransferMutation, InitiateSepaTransferMutationVariables>) => useMutation(InitiateSepaTransferDocument, useHookOptions(options));

/**
 * The text spells the input type ConfirmOTPTransfer, while the TypeScript side has
 * ConfirmOtpTransfer; the server checks the spelling in the text. The field returns a scalar, so
 * it can't have a selection set.
 */
export const ConfirmBitcoinWithdrawalDocument = parse(`mutation confirmBitcoinWithdrawal($input: ConfirmOTPTransfer!) {
  confirmBitcoinWithdrawal(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<ConfirmBitcoinWithdrawalMutation, ConfirmBitcoinWithdrawalMutationVariables>;
/**
 * A resolved promise means only that the request went through. The boolean in data still has to be
 * read to learn the outcome.
 */
export const useConfirmBitcoinWithdrawalMutation = (options?: useMutation.Options<ConfirmBitcoinWithdrawalMutation, ConfirmBitcoinWithdrawalMutationVariables>) => useMutation(ConfirmBitcoinWithdrawalDocument, useHookOptions(options));

export const ConfirmEthereumWithdrawalDocument = parse(`mutation confirmEthereumWithdrawal($input: ConfirmOTPTransfer!) {
  confirmEthereumWithdrawal(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<ConfirmEthereumWithdrawalMutation, ConfirmEthereumWithdrawalMutationVariables>;
export const useConfirmEthereumWithdrawalMutation = (options?: useMutation.Options<ConfirmEthereumWithdrawalMutation, ConfirmEthereumWithdrawalMutationVariables>) => useMutation(ConfirmEthereumWithdrawalDocument, useHookOptions(options));

export const ConfirmUsdcWithdrawalDocument = parse(`mutation confirmUSDCWithdrawal($input: ConfirmOTPTransfer!) {
  confirmUSDCWithdrawal(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<ConfirmUsdcWithdrawalMutation, ConfirmUsdcWithdrawalMutationVariables>;
export const useConfirmUsdcWithdrawalMutation = (options?: useMutation.Options<ConfirmUsdcWithdrawalMutation, ConfirmUsdcWithdrawalMutationVariables>) => useMutation(ConfirmUsdcWithdrawalDocument, useHookOptions(options));

/**
 * Selects no transaction id, so this answer alone can't be linked to an event from
 * onLightningTransactionUpdated.
 */
export const ConfirmLightningWithdrawalDocument = parse(`mutation confirmLightningWithdrawal($input: ConfirmOTPTransfer!) {
  confirmLightningWithdrawal(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<ConfirmLightningWithdrawalMutation, ConfirmLightningWithdrawalMutationVariables>;
export const useConfirmLightningWithdrawalMutation = (options?: useMutation.Options<ConfirmLightningWithdrawalMutation, ConfirmLightningWithdrawalMutationVariables>) => useMutation(ConfirmLightningWithdrawalDocument, useHookOptions(options));

export const ConfirmSepaTransferDocument = parse(`mutation confirmSepaTransfer($input: ConfirmOTPTransfer!) {
  confirmSepaTransfer(input: $input)
}`, { noLocation: true }) as TypedDocumentNode<ConfirmSepaTransferMutation, ConfirmSepaTransferMutationVariables>;
/**
 * A boolean gives the cache nothing to merge, so refreshing balances or lists after a success
 * takes refetchQueries or an update function in options.
 */
export const useConfirmSepaTransferMutation = (options?: useMutation.Options<ConfirmSepaTransferMutation, ConfirmSepaTransferMutationVariables>) => useMutation(ConfirmSepaTransferDocument, useHookOptions(options));

/**
 * The fields are written out per pair, with no shared fragment, so adding one to all rates means
 * four edits here and four in the result type.
 */
export const GetStrigaExchangeRatesDocument = parse(`query getStrigaExchangeRates {
  strigaExchangeRates {
    BTCEUR {
      buy
      currency
      price
      sell
      timestamp
    }
    ETHEUR {
      buy
      currency
      price
      sell
      timestamp
    }
    USDCEUR {
      buy
      currency
      price
      sell
      timestamp
    }
    BTCUSDC {
      buy
      currency
      price
      sell
      timestamp
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetStrigaExchangeRatesQuery, GetStrigaExchangeRatesQueryVariables>;
/**
 * Under Apollo's default cache-first policy a later mount gets the rates already in the cache,
 * however old. A screen that needs current prices has to set pollInterval or a network fetch
 * policy.
 */
export const useGetStrigaExchangeRatesQuery = (options?: useQuery.Options<GetStrigaExchangeRatesQuery, GetStrigaExchangeRatesQueryVariables>) => useQuery(GetStrigaExchangeRatesDocument, useHookOptions(options));
export const useGetStrigaExchangeRatesLazyQuery = (options?: useLazyQuery.Options<GetStrigaExchangeRatesQuery, GetStrigaExchangeRatesQueryVariables>) => useLazyQuery(GetStrigaExchangeRatesDocument, useHookOptions(options));
/**
 * data is defined once this returns, but strigaExchangeRates and each pair below it can still be
 * null.
 */
export const useGetStrigaExchangeRatesSuspenseQuery = (options?: useSuspenseQuery.Options<GetStrigaExchangeRatesQueryVariables>) => useSuspenseQuery(GetStrigaExchangeRatesDocument, useHookOptions(options));

/**
 * balanceBefore and balanceAfter come back with the swap itself, so a before-and-after display
 * needs no second query.
 */
export const CreateStrigaSwapDocument = parse(`mutation createStrigaSwap($input: CreateStrigaSwapInput!) {
  createStrigaSwap(input: $input) {
    id
    status
    datetime
    order {
      id
      price
      type
      ticker
      debit {
        currency
        amountFloat
        amount
      }
      credit {
        currency
        amountFloat
        amount
      }
    }
    balanceBefore {
      amount
      currency
    }
    balanceAfter {
      amount
      currency
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<CreateStrigaSwapMutation, CreateStrigaSwapMutationVariables>;
/**
 * The returned balances belong to this swap result. Balances that other queries have cached stay
 * as they were until refetched.
 */
export const useCreateStrigaSwapMutation = (options?: useMutation.Options<CreateStrigaSwapMutation, CreateStrigaSwapMutationVariables>) => useMutation(CreateStrigaSwapDocument, useHookOptions(options));

/**
 * Declared as a mutation although its name begins with get, so each call reaches the server
 * instead of being answered from the cache.
 */
export const GetLightningInvoiceDocument = parse(`mutation getLightningInvoice($input: GenerateLnInvoiceInput!) {
  generateLnInvoice(input: $input) {
    id
    description
    amount
    invoice
    expiry
  }
}`, { noLocation: true }) as TypedDocumentNode<GetLightningInvoiceMutation, GetLightningInvoiceMutationVariables>;
/**
 * Calling mutate while rendering would ask for an invoice on each render; it belongs in an event
 * handler or an effect.
 */
export const useGetLightningInvoiceMutation = (options?: useMutation.Options<GetLightningInvoiceMutation, GetLightningInvoiceMutationVariables>) => useMutation(GetLightningInvoiceDocument, useHookOptions(options));

/**
 * GraphQL allows a subscription just one root field, so listening for another event takes a
 * document of its own.
 */
export const OnLightningTransactionUpdatedDocument = parse(`subscription onLightningTransactionUpdated {
  onLightningTransactionUpdated {
    owner
    txId
    status
    lnInvoice
    paymentHash
    isLightningIntra
  }
}`, { noLocation: true }) as TypedDocumentNode<OnLightningTransactionUpdatedSubscription, OnLightningTransactionUpdatedSubscriptionVariables>;
/**
 * Subscribes on mount and unsubscribes on unmount. data holds just the latest event, so code that
 * must see each one should use onData instead of reading data during render.
 */
export const useOnLightningTransactionUpdatedSubscription = (options?: useSubscription.Options<OnLightningTransactionUpdatedSubscription, OnLightningTransactionUpdatedSubscriptionVariables>) => useSubscription(OnLightningTransactionUpdatedDocument, useHookOptions(options));

/**
 * Contains a fragment and no operation, so it can't be given to useQuery; it fits Apollo's
 * fragment functions such as cache.readFragment. The operations above don't refer to this
 * constant, so editing it alone doesn't change what they request.
 */
export const FeeEstimateFragmentDoc = parse(`fragment FeeEstimate on StrigaFeeEstimate {
  totalFee
  networkFee
  ourFee
  theirFee
  feeCurrency
  gasLimit
  gasPrice
  feePerByte
  fixedFeeDetails {
    amount
    exchangeRate
    appliedFeeCents
  }
  percentageFeeDetails {
    amount
    appliedFeeBps
  }
}`, { noLocation: true }) as TypedDocumentNode<FeeEstimateFragment, Record<string, never>>;
