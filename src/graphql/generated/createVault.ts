/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
export type BtcCreateWalletStateQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * BTCCreateWallet is non-null, so local state must supply an object even before the flow starts,
 * while either keypair may be null. A keypair and its confirmed flag are separate fields, so the
 * type allows a keypair that exists but is unconfirmed. prv, phrase and password are plain
 * strings, so logging or persisting this result copies them too.
 */
export type BtcCreateWalletStateQuery = { __typename?: 'Query', BTCCreateWallet: { __typename: 'BTCCreateWalletState', id: string, password: string, mainKeypairConfirmed: boolean, backupKeypairConfirmed: boolean, stepsUnlocked: Array<{ __typename: 'CreateWalletStep', navState: string }>, mainKeypair?: { __typename?: 'Keypair', prv: string, pub: string, phrase: Array<string> } | null, backupKeypair?: { __typename?: 'Keypair', prv: string, pub: string, phrase: Array<string> } | null } };

export type UpdateBtcCreateWalletStateMutationVariables = Types.Exact<{
  /**
   * The whole input sits under this one key, so callers write variables: {
   * btcCreateWalletStateInput: { ... } }.
   */
  btcCreateWalletStateInput: Types.UpdateBtcCreateWalletStateInput;
}>;


/**
 * The boolean carries none of the new state; read that through BtcCreateWalletStateQuery.
 */
export type UpdateBtcCreateWalletStateMutation = { __typename?: 'Mutation', updateBTCCreateWalletState?: boolean | null };

export type EthCreateWalletStateQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Differs from the BTC state in having biometricSet and a nullable walletDerivationPath, with no
 * password or backup keypair. Its keypair is a SeedKeypair with address and masterSeedHex in place
 * of prv and pub, so code for one keypair kind cannot take the other.
 */
export type EthCreateWalletStateQuery = { __typename?: 'Query', ETHCreateWallet: { __typename: 'ETHCreateWalletState', id: string, biometricSet: boolean, mainKeypairConfirmed: boolean, walletDerivationPath?: string | null, stepsUnlocked: Array<{ __typename: 'CreateWalletStep', navState: string }>, mainKeypair?: { __typename?: 'SeedKeypair', address: string, masterSeedHex: string, phrase: Array<string> } | null } };

export type UpdateEthCreateWalletStateMutationVariables = Types.Exact<{
  ethCreateWalletStateInput: Types.UpdateEthCreateWalletStateInput;
}>;


export type UpdateEthCreateWalletStateMutation = { __typename?: 'Mutation', updateETHCreateWalletState?: boolean | null };

export type MpcCreateWalletStateQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Has the same fields as the ETH state but its own root field and __typename. Under Apollo's
 * default cache key, id "1" gives ETHCreateWalletState:1 and MPCCreateWalletState:1, so equal ids
 * do not make the two flows overwrite each other.
 */
export type MpcCreateWalletStateQuery = { __typename?: 'Query', MPCCreateWallet: { __typename: 'MPCCreateWalletState', id: string, biometricSet: boolean, mainKeypairConfirmed: boolean, walletDerivationPath?: string | null, stepsUnlocked: Array<{ __typename: 'CreateWalletStep', navState: string }>, mainKeypair?: { __typename?: 'SeedKeypair', address: string, masterSeedHex: string, phrase: Array<string> } | null } };

export type UpdateMpcCreateWalletStateMutationVariables = Types.Exact<{
  mpcCreateWalletStateInput: Types.UpdateMpcCreateWalletStateInput;
}>;


export type UpdateMpcCreateWalletStateMutation = { __typename?: 'Mutation', updateMPCCreateWalletState?: boolean | null };

export type WealthStateQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * sendCrypto and its four values are non-null, so an idle state cannot be expressed as null and
 * has to be shown through the values themselves, such as deepLinkSendCrypto being false. amount is
 * a string, which keeps its digits as written: "0.10" does not become 0.1.
 */
export type WealthStateQuery = { __typename?: 'Query', Wealth: { __typename: 'WealthState', id: string, sendCrypto: { __typename: 'WealthSendCrypto', deepLinkSendCrypto: boolean, address: string, amount: string, currency: string } } };

export type UpdateSendCryptoDeepLinkStateMutationVariables = Types.Exact<{
  sendCrypto: Types.WealthSendCryptoInput;
}>;


export type UpdateSendCryptoDeepLinkStateMutation = { __typename?: 'Mutation', updateSendCryptoDeepLinkState?: boolean | null };

/**
 * The selection names __typename at the root and in stepsUnlocked, which is why those are required
 * in the result type, while the keypairs omit it and have it optional. Local code that writes this
 * state has to fill each selected field; a missing one leaves the cached result incomplete.
 */
export const BtcCreateWalletStateDocument = parse(`query btcCreateWalletState {
  BTCCreateWallet @client {
    __typename
    id
    password
    stepsUnlocked {
      __typename
      navState
    }
    mainKeypair {
      prv
      pub
      phrase
    }
    backupKeypair {
      prv
      pub
      phrase
    }
    mainKeypairConfirmed
    backupKeypairConfirmed
  }
}`, { noLocation: true }) as TypedDocumentNode<BtcCreateWalletStateQuery, BtcCreateWalletStateQueryVariables>;
/**
 * Rerenders when the cached fields it selects change, so the steps of a flow can share progress
 * without passing props.
 */
export const useBtcCreateWalletStateQuery = (options?: useQuery.Options<BtcCreateWalletStateQuery, BtcCreateWalletStateQueryVariables>) => useQuery(BtcCreateWalletStateDocument, useHookOptions(options));
export const useBtcCreateWalletStateLazyQuery = (options?: useLazyQuery.Options<BtcCreateWalletStateQuery, BtcCreateWalletStateQueryVariables>) => useLazyQuery(BtcCreateWalletStateDocument, useHookOptions(options));
/**
 * A local read can still suspend if its value is not ready at once, so a Suspense boundary is
 * needed here as well.
 */
export const useBtcCreateWalletStateSuspenseQuery = (options?: useSuspenseQuery.Options<BtcCreateWalletStateQueryVariables>) => useSuspenseQuery(BtcCreateWalletStateDocument, useHookOptions(options));

export const UpdateBtcCreateWalletStateDocument = parse(`mutation updateBTCCreateWalletState($btcCreateWalletStateInput: UpdateBTCCreateWalletStateInput!) {
  updateBTCCreateWalletState(
    btcCreateWalletStateInput: $btcCreateWalletStateInput
  ) @client
}`, { noLocation: true }) as TypedDocumentNode<UpdateBtcCreateWalletStateMutation, UpdateBtcCreateWalletStateMutationVariables>;
export const useUpdateBtcCreateWalletStateMutation = (options?: useMutation.Options<UpdateBtcCreateWalletStateMutation, UpdateBtcCreateWalletStateMutationVariables>) => useMutation(UpdateBtcCreateWalletStateDocument, useHookOptions(options));

/**
 * stepsUnlocked returns objects, not strings, so testing whether a step is open means comparing
 * navState, as in stepsUnlocked.some(s => s.navState === name).
 */
export const EthCreateWalletStateDocument = parse(`query ethCreateWalletState {
  ETHCreateWallet @client {
    __typename
    id
    biometricSet
    stepsUnlocked {
      __typename
      navState
    }
    mainKeypair {
      address
      masterSeedHex
      phrase
    }
    mainKeypairConfirmed
    walletDerivationPath
  }
}`, { noLocation: true }) as TypedDocumentNode<EthCreateWalletStateQuery, EthCreateWalletStateQueryVariables>;
export const useEthCreateWalletStateQuery = (options?: useQuery.Options<EthCreateWalletStateQuery, EthCreateWalletStateQueryVariables>) => useQuery(EthCreateWalletStateDocument, useHookOptions(options));
export const useEthCreateWalletStateLazyQuery = (options?: useLazyQuery.Options<EthCreateWalletStateQuery, EthCreateWalletStateQueryVariables>) => useLazyQuery(EthCreateWalletStateDocument, useHookOptions(options));
export const useEthCreateWalletStateSuspenseQuery = (options?: useSuspenseQuery.Options<EthCreateWalletStateQueryVariables>) => useSuspenseQuery(EthCreateWalletStateDocument, useHookOptions(options));

export const UpdateEthCreateWalletStateDocument = parse(`mutation updateETHCreateWalletState($ethCreateWalletStateInput: UpdateETHCreateWalletStateInput!) {
  updateETHCreateWalletState(
    ethCreateWalletStateInput: $ethCreateWalletStateInput
  ) @client
}`, { noLocation: true }) as TypedDocumentNode<UpdateEthCreateWalletStateMutation, UpdateEthCreateWalletStateMutationVariables>;
/**
 * Await the returned promise before moving to a step that reads the new state, since a local
 * resolver may finish asynchronously.
 */
export const useUpdateEthCreateWalletStateMutation = (options?: useMutation.Options<UpdateEthCreateWalletStateMutation, UpdateEthCreateWalletStateMutationVariables>) => useMutation(UpdateEthCreateWalletStateDocument, useHookOptions(options));

/**
 * The text mirrors the ETH query apart from its names, so a field added to one flow does not reach
 * the other until both are changed.
 */
export const MpcCreateWalletStateDocument = parse(`query mpcCreateWalletState {
  MPCCreateWallet @client {
    __typename
    id
    biometricSet
    stepsUnlocked {
      __typename
      navState
    }
    mainKeypair {
      address
      masterSeedHex
      phrase
    }
    mainKeypairConfirmed
    walletDerivationPath
  }
}`, { noLocation: true }) as TypedDocumentNode<MpcCreateWalletStateQuery, MpcCreateWalletStateQueryVariables>;
export const useMpcCreateWalletStateQuery = (options?: useQuery.Options<MpcCreateWalletStateQuery, MpcCreateWalletStateQueryVariables>) => useQuery(MpcCreateWalletStateDocument, useHookOptions(options));
export const useMpcCreateWalletStateLazyQuery = (options?: useLazyQuery.Options<MpcCreateWalletStateQuery, MpcCreateWalletStateQueryVariables>) => useLazyQuery(MpcCreateWalletStateDocument, useHookOptions(options));
export const useMpcCreateWalletStateSuspenseQuery = (options?: useSuspenseQuery.Options<MpcCreateWalletStateQueryVariables>) => useSuspenseQuery(MpcCreateWalletStateDocument, useHookOptions(options));

export const UpdateMpcCreateWalletStateDocument = parse(`mutation updateMPCCreateWalletState($mpcCreateWalletStateInput: UpdateMPCCreateWalletStateInput!) {
  updateMPCCreateWalletState(
    mpcCreateWalletStateInput: $mpcCreateWalletStateInput
  ) @client
}`, { noLocation: true }) as TypedDocumentNode<UpdateMpcCreateWalletStateMutation, UpdateMpcCreateWalletStateMutationVariables>;
export const useUpdateMpcCreateWalletStateMutation = (options?: useMutation.Options<UpdateMpcCreateWalletStateMutation, UpdateMpcCreateWalletStateMutationVariables>) => useMutation(UpdateMpcCreateWalletStateDocument, useHookOptions(options));

/**
 * The operation name starts with a capital W, unlike the other queries here, and Apollo matches
 * names case-sensitively, so 'wealthState' would not find it. sendCrypto has no id and is stored
 * inside its WealthState entry; by default a new write replaces it whole, so a writer should
 * supply all four values.
 */
export const WealthStateDocument = parse(`query WealthState {
  Wealth @client {
    __typename
    id
    sendCrypto {
      __typename
      deepLinkSendCrypto
      address
      amount
      currency
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<WealthStateQuery, WealthStateQueryVariables>;
export const useWealthStateQuery = (options?: useQuery.Options<WealthStateQuery, WealthStateQueryVariables>) => useQuery(WealthStateDocument, useHookOptions(options));
export const useWealthStateLazyQuery = (options?: useLazyQuery.Options<WealthStateQuery, WealthStateQueryVariables>) => useLazyQuery(WealthStateDocument, useHookOptions(options));
export const useWealthStateSuspenseQuery = (options?: useSuspenseQuery.Options<WealthStateQueryVariables>) => useSuspenseQuery(WealthStateDocument, useHookOptions(options));

export const UpdateSendCryptoDeepLinkStateDocument = parse(`mutation updateSendCryptoDeepLinkState($sendCrypto: WealthSendCryptoInput!) {
  updateSendCryptoDeepLinkState(sendCrypto: $sendCrypto) @client
}`, { noLocation: true }) as TypedDocumentNode<UpdateSendCryptoDeepLinkStateMutation, UpdateSendCryptoDeepLinkStateMutationVariables>;
/**
 * Takes the send details as one object under sendCrypto. After a deep link has been handled, the
 * state stays as written until this or other local code changes it.
 */
export const useUpdateSendCryptoDeepLinkStateMutation = (options?: useMutation.Options<UpdateSendCryptoDeepLinkStateMutation, UpdateSendCryptoDeepLinkStateMutationVariables>) => useMutation(UpdateSendCryptoDeepLinkStateDocument, useHookOptions(options));
