/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
export type GetFiatTransactionsQueryVariables = Types.Exact<{
  limit?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  offset?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  sort?: Types.InputMaybe<Types.GetTransactionsSort>;
  scope?: Types.InputMaybe<Array<Types.InputMaybe<Types.GetTransactionsScope>> | Types.InputMaybe<Types.GetTransactionsScope>>;
}>;


export type GetFiatTransactionsQuery = { __typename?: 'Query', getTransactions?: { __typename: 'TransactionPage', total: number, currentCount: number, transactions: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null } | null }> } | null };

export type GetTransactionsFiatQueryVariables = Types.Exact<{
  limit?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  offset?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  sort?: Types.InputMaybe<Types.GetTransactionsSort>;
  scope?: Types.InputMaybe<Array<Types.InputMaybe<Types.GetTransactionsScope>> | Types.InputMaybe<Types.GetTransactionsScope>>;
}>;


export type GetTransactionsFiatQuery = { __typename?: 'Query', getTransactions?: { __typename: 'TransactionPage', total: number, currentCount: number, transactions: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null } | null }> } | null };

export type GetTransactionsCryptoQueryVariables = Types.Exact<{
  limit?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  offset?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  sort?: Types.InputMaybe<Types.GetTransactionsSort>;
  scope?: Types.InputMaybe<Array<Types.InputMaybe<Types.GetTransactionsScope>> | Types.InputMaybe<Types.GetTransactionsScope>>;
}>;


export type GetTransactionsCryptoQuery = { __typename?: 'Query', getTransactions?: { __typename: 'TransactionPage', total: number, currentCount: number, transactions: Array<{ __typename?: 'Transaction', id: string, itemId?: string | null, domain?: string | null, area?: Types.TransactionAreas | null, status?: string | null, transactionTime?: string | null, transactionType?: string | null, updatedAt?: string | null, primaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename: 'Amount', valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', recipientName?: string | null, senderName?: string | null, address?: string | null, txnCorvaneCategory?: string | null, giftType?: string | null, type?: string | null, merchantName?: string | null, tradeCrypto?: string | null, tradeType?: string | null, cardId?: string | null } | null }> } | null };

export type GetSpecificTransactionQueryVariables = Types.Exact<{
  transaction?: Types.InputMaybe<Types.GetTransactionInput>;
}>;


export type GetSpecificTransactionQuery = { __typename?: 'Query', getSpecificTransaction?:
    | { __typename: 'BitcoinTransaction', id: string, createdAt?: string | null, updatedAt?: string | null, fee?: string | null, corvaneFee?: string | null, addressTo?: string | null, eur?: string | null, txId?: string | null, coin?: string | null, btcPriceInEur?: string | null, status?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null }
    | { __typename: 'EthereumTransaction', owner?: string | null, createdAt?: string | null, confirmedAt?: string | null, walletId?: string | null, coin?: string | null, txId?: string | null, eur?: string | null, to?: string | null, from?: string | null, gasPrice?: string | null, gasLimit?: string | null, ethPriceInEur?: string | null, status?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null }
   | null };

export type GetSpecificStrigaTransactionQueryVariables = Types.Exact<{
  transaction?: Types.InputMaybe<Types.GetSpecificStrigaTransactionInput>;
}>;


export type GetSpecificStrigaTransactionQuery = { __typename?: 'Query', getSpecificStrigaTransaction?:
    | { __typename: 'StrigaBitcoinTransaction', id: string, createdAt?: string | null, updatedAt?: string | null, addressFrom?: string | null, addressTo?: string | null, coin?: string | null, btcPriceInEur?: string | null, networkFee?: string | null, kvrFee?: string | null, status?: string | null, transactionHash?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null, intraTransactionDetails?: { __typename?: 'IntraTransactionDetails', sender?: { __typename?: 'IntraTransactionParty', name?: string | null, strigaId?: string | null } | null, receiver?: { __typename?: 'IntraTransactionParty', name?: string | null, strigaId?: string | null } | null } | null }
    | { __typename: 'StrigaCardTransaction', id: string, owner?: string | null, createdAt?: string | null, value?: string | null, description?: string | null, type?: string | null, cardId?: string | null, originalAmount?: string | null, originalCurrency?: string | null, transactionAmount?: string | null, transactionCurrency?: string | null, merchantId?: string | null, merchantName?: string | null, merchantCity?: string | null, merchantCountryCode?: string | null, strigaAccountId?: string | null, strigaAccountCurrency?: string | null, status?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null }
    | { __typename: 'StrigaEthereumTransaction', id: string, owner?: string | null, createdAt?: string | null, confirmedAt?: string | null, walletId?: string | null, coin?: string | null, to?: string | null, from?: string | null, gasPrice?: string | null, gasLimit?: string | null, ethPriceInEur?: string | null, networkFee?: string | null, kvrFee?: string | null, network?: string | null, status?: string | null, transactionHash?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null, intraTransactionDetails?: { __typename?: 'IntraTransactionDetails', sender?: { __typename?: 'IntraTransactionParty', name?: string | null, strigaId?: string | null } | null, receiver?: { __typename?: 'IntraTransactionParty', name?: string | null, strigaId?: string | null } | null } | null }
    | { __typename: 'StrigaEuroTransaction', id: string, owner?: string | null, createdAt?: string | null, coin?: string | null, senderBic?: string | null, senderIban?: string | null, senderName?: string | null, recipientBic?: string | null, recipientIban?: string | null, value?: string | null, fee?: string | null, description?: string | null, status?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null }
    | { __typename: 'StrigaFeeTransaction', id: string, owner?: string | null, createdAt?: string | null, memo?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null, feeDetails?: { __typename?: 'StrigaFeeDetails', ourFee?: string | null, theirFee?: string | null, amount?: string | null, feeCurrency?: string | null, currency?: string | null, exchangeRate?: string | null, cardCreationFee?: { __typename?: 'CardFee', amount?: number | null, currency?: string | null } | null, cardDeliveryFee?: { __typename?: 'CardFee', amount?: number | null, currency?: string | null } | null } | null }
    | { __typename: 'StrigaLightningTransaction', id: string, owner?: string | null, createdAt?: string | null, memo?: string | null, lnInvoice?: string | null, btcPriceInEur?: string | null, networkFee?: string | null, kvrFee?: string | null, status?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null }
    | { __typename: 'StrigaSwapTransaction', id: string, owner?: string | null, createdAt?: string | null, memo?: string | null, strigaSourceAccountId?: string | null, strigaDestinationAccountId?: string | null, tradeType?: string | null, tradeCrypto?: string | null, sourceCurrency?: string | null, destinationCurrency?: string | null, exchangeRate?: string | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null }
    | { __typename: 'StrigaUSDCTransaction', id: string, owner?: string | null, createdAt?: string | null, confirmedAt?: string | null, walletId?: string | null, coin?: string | null, to?: string | null, from?: string | null, gasPrice?: string | null, gasLimit?: string | null, usdcPriceInEur?: string | null, networkFee?: string | null, kvrFee?: string | null, network?: string | null, status?: string | null, transactionHash?: string | null, amount?: { __typename?: 'DetailsAmount', value?: string | null, currency?: string | null, unit?: string | null } | null, feeEstimate?: { __typename?: 'StrigaFeeEstimate', totalFee?: string | null, networkFee?: string | null, ourFee?: string | null, theirFee?: string | null, feeCurrency?: string | null, gasLimit?: string | null, gasPrice?: string | null, feePerByte?: string | null, fixedFeeDetails?: { __typename?: 'FixedFeeDetails', amount?: string | null, exchangeRate?: string | null, appliedFeeCents?: number | null } | null, percentageFeeDetails?: { __typename?: 'PercentageFeeDetails', amount?: string | null, appliedFeeBps?: number | null } | null } | null, intraTransactionDetails?: { __typename?: 'IntraTransactionDetails', sender?: { __typename?: 'IntraTransactionParty', name?: string | null, strigaId?: string | null } | null, receiver?: { __typename?: 'IntraTransactionParty', name?: string | null, strigaId?: string | null } | null } | null }
   | null };

export type GetTransactionByItemIdQueryVariables = Types.Exact<{
  itemId?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetTransactionByItemIdQuery = { __typename?: 'Query', getTransactionByItemId?: { __typename: 'Transaction', id: string, area?: Types.TransactionAreas | null, domain?: string | null, transactionTime?: string | null, createdAt?: string | null, status?: string | null, primaryAmount?: { __typename?: 'Amount', value?: string | null, valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename?: 'Amount', value?: string | null, valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', giftType?: string | null, type?: string | null, tradeType?: string | null, tradeCrypto?: string | null, isFeeIncluded?: boolean | null } | null } | null };

export type GetTransactionByItemIdV2QueryVariables = Types.Exact<{
  itemId?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetTransactionByItemIdV2Query = { __typename?: 'Query', getTransactionByItemId?: { __typename: 'Transaction', id: string, area?: Types.TransactionAreas | null, domain?: string | null, itemId?: string | null, transactionTime?: string | null, createdAt?: string | null, status?: string | null, primaryAmount?: { __typename?: 'Amount', value?: string | null, valueString?: string | null, currency?: string | null, unit?: string | null } | null, secondaryAmount?: { __typename?: 'Amount', value?: string | null, valueString?: string | null, currency?: string | null, unit?: string | null } | null, meta?: { __typename?: 'TransactionMeta', giftType?: string | null } | null } | null };

export const GetFiatTransactionsDocument = parse(`query getFiatTransactions($limit: Int, $offset: Int, $sort: GetTransactionsSort, $scope: [GetTransactionsScope] = [FIAT]) {
  getTransactions(limit: $limit, offset: $offset, sort: $sort, scope: $scope) {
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
      }
    }
    total
    currentCount
  }
}`, { noLocation: true }) as TypedDocumentNode<GetFiatTransactionsQuery, GetFiatTransactionsQueryVariables>;
export const useGetFiatTransactionsQuery = (options?: useQuery.Options<GetFiatTransactionsQuery, GetFiatTransactionsQueryVariables>) => useQuery(GetFiatTransactionsDocument, useHookOptions(options));
export const useGetFiatTransactionsLazyQuery = (options?: useLazyQuery.Options<GetFiatTransactionsQuery, GetFiatTransactionsQueryVariables>) => useLazyQuery(GetFiatTransactionsDocument, useHookOptions(options));
export const useGetFiatTransactionsSuspenseQuery = (options?: useSuspenseQuery.Options<GetFiatTransactionsQueryVariables>) => useSuspenseQuery(GetFiatTransactionsDocument, useHookOptions(options));

export const GetTransactionsFiatDocument = parse(`query getTransactionsFiat($limit: Int, $offset: Int, $sort: GetTransactionsSort, $scope: [GetTransactionsScope]) {
  getTransactions(limit: $limit, offset: $offset, sort: $sort, scope: $scope) {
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
}`, { noLocation: true }) as TypedDocumentNode<GetTransactionsFiatQuery, GetTransactionsFiatQueryVariables>;
export const useGetTransactionsFiatQuery = (options?: useQuery.Options<GetTransactionsFiatQuery, GetTransactionsFiatQueryVariables>) => useQuery(GetTransactionsFiatDocument, useHookOptions(options));
export const useGetTransactionsFiatLazyQuery = (options?: useLazyQuery.Options<GetTransactionsFiatQuery, GetTransactionsFiatQueryVariables>) => useLazyQuery(GetTransactionsFiatDocument, useHookOptions(options));
export const useGetTransactionsFiatSuspenseQuery = (options?: useSuspenseQuery.Options<GetTransactionsFiatQueryVariables>) => useSuspenseQuery(GetTransactionsFiatDocument, useHookOptions(options));

export const GetTransactionsCryptoDocument = parse(`query getTransactionsCrypto($limit: Int, $offset: Int, $sort: GetTransactionsSort, $scope: [GetTransactionsScope]) {
  getTransactions(limit: $limit, offset: $offset, sort: $sort, scope: $scope) {
    __typename
    transactions {
      ...DashboardCryptoTransaction
    }
    total
    currentCount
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
}`, { noLocation: true }) as TypedDocumentNode<GetTransactionsCryptoQuery, GetTransactionsCryptoQueryVariables>;
export const useGetTransactionsCryptoQuery = (options?: useQuery.Options<GetTransactionsCryptoQuery, GetTransactionsCryptoQueryVariables>) => useQuery(GetTransactionsCryptoDocument, useHookOptions(options));
export const useGetTransactionsCryptoLazyQuery = (options?: useLazyQuery.Options<GetTransactionsCryptoQuery, GetTransactionsCryptoQueryVariables>) => useLazyQuery(GetTransactionsCryptoDocument, useHookOptions(options));
export const useGetTransactionsCryptoSuspenseQuery = (options?: useSuspenseQuery.Options<GetTransactionsCryptoQueryVariables>) => useSuspenseQuery(GetTransactionsCryptoDocument, useHookOptions(options));

export const GetSpecificTransactionDocument = parse(`query getSpecificTransaction($transaction: GetTransactionInput) {
  getSpecificTransaction(transaction: $transaction) {
    __typename
    ... on BitcoinTransaction {
      __typename
      id
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      createdAt
      updatedAt
      fee
      corvaneFee
      addressTo
      eur
      txId
      coin
      btcPriceInEur
    }
    ... on EthereumTransaction {
      __typename
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      owner
      createdAt
      confirmedAt
      walletId
      coin
      txId
      eur
      to
      from
      gasPrice
      gasLimit
      ethPriceInEur
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetSpecificTransactionQuery, GetSpecificTransactionQueryVariables>;
export const useGetSpecificTransactionQuery = (options?: useQuery.Options<GetSpecificTransactionQuery, GetSpecificTransactionQueryVariables>) => useQuery(GetSpecificTransactionDocument, useHookOptions(options));
export const useGetSpecificTransactionLazyQuery = (options?: useLazyQuery.Options<GetSpecificTransactionQuery, GetSpecificTransactionQueryVariables>) => useLazyQuery(GetSpecificTransactionDocument, useHookOptions(options));
export const useGetSpecificTransactionSuspenseQuery = (options?: useSuspenseQuery.Options<GetSpecificTransactionQueryVariables>) => useSuspenseQuery(GetSpecificTransactionDocument, useHookOptions(options));

export const GetSpecificStrigaTransactionDocument = parse(`query getSpecificStrigaTransaction($transaction: GetSpecificStrigaTransactionInput) {
  getSpecificStrigaTransaction(transaction: $transaction) {
    __typename
    ... on StrigaBitcoinTransaction {
      __typename
      id
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      createdAt
      updatedAt
      addressFrom
      addressTo
      transactionHash: txId
      coin
      btcPriceInEur
      networkFee
      kvrFee
      feeEstimate {
        ...FeeEstimate
      }
      intraTransactionDetails {
        sender {
          name
          strigaId
        }
        receiver {
          name
          strigaId
        }
      }
    }
    ... on StrigaLightningTransaction {
      id
      __typename
      owner
      createdAt
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      memo
      lnInvoice
      btcPriceInEur
      networkFee
      kvrFee
      feeEstimate {
        ...FeeEstimate
      }
    }
    ... on StrigaEthereumTransaction {
      id
      __typename
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      owner
      createdAt
      confirmedAt
      walletId
      coin
      transactionHash: txId
      to
      from
      gasPrice
      gasLimit
      ethPriceInEur
      networkFee
      kvrFee
      feeEstimate {
        ...FeeEstimate
      }
      network
      intraTransactionDetails {
        sender {
          name
          strigaId
        }
        receiver {
          name
          strigaId
        }
      }
    }
    ... on StrigaUSDCTransaction {
      id
      __typename
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      owner
      createdAt
      confirmedAt
      walletId
      coin
      transactionHash: txId
      to
      from
      gasPrice
      gasLimit
      usdcPriceInEur
      networkFee
      kvrFee
      feeEstimate {
        ...FeeEstimate
      }
      network
      intraTransactionDetails {
        sender {
          name
          strigaId
        }
        receiver {
          name
          strigaId
        }
      }
    }
    ... on StrigaEuroTransaction {
      id
      __typename
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      owner
      createdAt
      coin
      senderBic
      senderIban
      senderName
      recipientBic
      recipientIban
      value
      fee
      feeEstimate {
        ...FeeEstimate
      }
      description
    }
    ... on StrigaCardTransaction {
      id
      __typename
      status: convertedStatus
      amount {
        value
        currency
        unit
      }
      owner
      createdAt
      value
      description
      type
      cardId
      originalAmount
      originalCurrency
      transactionAmount
      transactionCurrency
      merchantId
      merchantName
      merchantCity
      merchantCountryCode
      strigaAccountId
      strigaAccountCurrency
      feeEstimate {
        ...FeeEstimate
      }
    }
    ... on StrigaSwapTransaction {
      id
      __typename
      owner
      createdAt
      memo
      strigaSourceAccountId
      strigaDestinationAccountId
      tradeType
      tradeCrypto
      sourceCurrency
      destinationCurrency
      exchangeRate
      feeEstimate {
        ...FeeEstimate
      }
    }
    ... on StrigaFeeTransaction {
      id
      __typename
      owner
      createdAt
      memo
      amount {
        value
        currency
        unit
      }
      feeDetails {
        ourFee
        theirFee
        amount
        feeCurrency
        currency
        cardCreationFee {
          amount
          currency
        }
        cardDeliveryFee {
          amount
          currency
        }
        exchangeRate
      }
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
}`, { noLocation: true }) as TypedDocumentNode<GetSpecificStrigaTransactionQuery, GetSpecificStrigaTransactionQueryVariables>;
export const useGetSpecificStrigaTransactionQuery = (options?: useQuery.Options<GetSpecificStrigaTransactionQuery, GetSpecificStrigaTransactionQueryVariables>) => useQuery(GetSpecificStrigaTransactionDocument, useHookOptions(options));
export const useGetSpecificStrigaTransactionLazyQuery = (options?: useLazyQuery.Options<GetSpecificStrigaTransactionQuery, GetSpecificStrigaTransactionQueryVariables>) => useLazyQuery(GetSpecificStrigaTransactionDocument, useHookOptions(options));
export const useGetSpecificStrigaTransactionSuspenseQuery = (options?: useSuspenseQuery.Options<GetSpecificStrigaTransactionQueryVariables>) => useSuspenseQuery(GetSpecificStrigaTransactionDocument, useHookOptions(options));

export const GetTransactionByItemIdDocument = parse(`query getTransactionByItemId($itemId: String) {
  getTransactionByItemId(itemId: $itemId) {
    __typename
    id
    area
    domain
    primaryAmount {
      value
      valueString
      currency
      unit
    }
    secondaryAmount {
      value
      valueString
      currency
      unit
    }
    transactionTime
    createdAt
    status
    meta {
      giftType
      type
      tradeType
      tradeCrypto
      isFeeIncluded
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetTransactionByItemIdQuery, GetTransactionByItemIdQueryVariables>;
export const useGetTransactionByItemIdQuery = (options?: useQuery.Options<GetTransactionByItemIdQuery, GetTransactionByItemIdQueryVariables>) => useQuery(GetTransactionByItemIdDocument, useHookOptions(options));
export const useGetTransactionByItemIdLazyQuery = (options?: useLazyQuery.Options<GetTransactionByItemIdQuery, GetTransactionByItemIdQueryVariables>) => useLazyQuery(GetTransactionByItemIdDocument, useHookOptions(options));
export const useGetTransactionByItemIdSuspenseQuery = (options?: useSuspenseQuery.Options<GetTransactionByItemIdQueryVariables>) => useSuspenseQuery(GetTransactionByItemIdDocument, useHookOptions(options));

export const GetTransactionByItemIdV2Document = parse(`query getTransactionByItemIdV2($itemId: String) {
  getTransactionByItemId(itemId: $itemId) {
    __typename
    id
    area
    domain
    itemId
    primaryAmount {
      value
      valueString
      currency
      unit
    }
    secondaryAmount {
      value
      valueString
      currency
      unit
    }
    transactionTime
    createdAt
    status
    meta {
      giftType
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetTransactionByItemIdV2Query, GetTransactionByItemIdV2QueryVariables>;
export const useGetTransactionByItemIdV2Query = (options?: useQuery.Options<GetTransactionByItemIdV2Query, GetTransactionByItemIdV2QueryVariables>) => useQuery(GetTransactionByItemIdV2Document, useHookOptions(options));
export const useGetTransactionByItemIdV2LazyQuery = (options?: useLazyQuery.Options<GetTransactionByItemIdV2Query, GetTransactionByItemIdV2QueryVariables>) => useLazyQuery(GetTransactionByItemIdV2Document, useHookOptions(options));
export const useGetTransactionByItemIdV2SuspenseQuery = (options?: useSuspenseQuery.Options<GetTransactionByItemIdV2QueryVariables>) => useSuspenseQuery(GetTransactionByItemIdV2Document, useHookOptions(options));