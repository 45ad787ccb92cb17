/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * The query takes no variables, so even `{ isOpened: true }`, which the mutations below accept, is
 * a type error here.
 */
export type ModalsStateDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Modal state comes in two shapes: eleven modals are a bare `is...Open` boolean and eleven are
 * nested objects with their own `isOpened`. A reader therefore checks `Modals.isRateAppModalOpen`
 * but `Modals.maxAlertsModal.isOpened`. The nested objects are non-null, so `isOpened` needs no
 * guard once `Modals` has loaded. Among the extra fields, `priceAlertId`, `type`, `errorType` and
 * both `currency` fields may be null or absent, while `value`, `label` and `userHasVault` may not.
 */
export type ModalsStateDataQuery = { __typename?: 'Query', Modals: { __typename: 'ModalsState', isRateAppModalOpen: boolean, isNotificationsModalOpen: boolean, isRequestPushNotificationsModalOpen: boolean, isEnableWalletTouchIDModalOpen: boolean, isLostDevicePairingModalOpen: boolean, isEthWalletNotInDeviceModalOpen: boolean, isNotificationsOffExistingAlertsModalOpen: boolean, isNotificationsOffNoAlertsModalOpen: boolean, isInsufficientFundsModalOpen: boolean, isEnableBiometricsModalOpen: boolean, isLearnAnnouncementModalOpen: boolean, id: string, featureFlagDisabledModal: { __typename: 'FeatureFlagDisabledModal', isOpened: boolean }, deletePriceAlertModal: { __typename: 'DeletePriceAlertModal', isOpened: boolean, priceAlertId?: string | null }, maxAlertsModal: { __typename: 'MaxAlertsModal', isOpened: boolean, currency?: string | null }, turningOffNotificationsModal: { __typename: 'TurningOffNotificationsModal', isOpened: boolean }, resendConfirmationEmailPromptModal: { __typename: 'ResendConfirmationEmailPromptModal', isOpened: boolean }, changedEmailAddressPromptModal: { __typename: 'ChangedEmailAddressPromptModal', isOpened: boolean }, confirmedEmailAddressPromptModal: { __typename: 'ConfirmedEmailAddressPromptModal', isOpened: boolean }, aboutWalletModal: { __typename: 'AboutWalletModal', isOpened: boolean, currency?: Types.Currency | null, type?: Types.WalletTypes | null, userHasVault: boolean }, shareQRCodeModal: { __typename: 'ShareQRCodeModal', isOpened: boolean, value: string, label: string }, emailChangeErrorModal: { __typename: 'EmailChangeErrorModal', isOpened: boolean, errorType?: Types.EmailChangeError | null }, tavoToCorvaneMigrationConsentModal: { __typename: 'TavoToCorvaneMigrationConsentModal', isOpened: boolean } } };

/**
 * Despite the "toggle" name, nothing in the operation flips the current state: the caller must
 * pass the boolean it wants. `{ isOpened: false }` sends false whatever the query last returned.
 */
export type ToggleRateAppModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


/**
 * The result is one nullable scalar, not the updated modal state, so the flags themselves have to
 * be read through the `ModalsStateData` query. Null and a missing key are both allowed, and a
 * strict comparison with `false` matches neither.
 */
export type ToggleRateAppModalMutation = { __typename?: 'Mutation', toggleRateAppModal?: boolean | null };

export type ToggleNotificationsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleNotificationsModalMutation = { __typename?: 'Mutation', toggleNotificationsModal?: boolean | null };

/**
 * Structurally this is the same type as the other variables types that hold only `isOpened`.
 * TypeScript compares by shape, so variables built for one modal also compile with another modal's
 * hook; picking the right hook is up to the caller.
 */
export type ToggleRequestPushNotificationsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


/**
 * Result types, unlike the variables types, differ by key. Reading `toggleNotificationsModal` from
 * this result is a compile error, although the two modals have similar names.
 */
export type ToggleRequestPushNotificationsModalMutation = { __typename?: 'Mutation', toggleRequestPushNotificationsModal?: boolean | null };

export type ToggleEnableWalletTouchIdModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


/**
 * The exported names spell `TouchId`, but the key keeps the `TouchID` of the GraphQL field. Read
 * `data.toggleEnableWalletTouchIDModal`; the other casing is not a key of the result.
 */
export type ToggleEnableWalletTouchIdModalMutation = { __typename?: 'Mutation', toggleEnableWalletTouchIDModal?: boolean | null };

export type ToggleLostDevicePairingModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleLostDevicePairingModalMutation = { __typename?: 'Mutation', toggleLostDevicePairingModal?: boolean | null };

/**
 * The same state has two names: the mutation argument is `isOpened`, while the query reports this
 * modal as `isEthWalletNotInDeviceModalOpen`. Code that copies values between the two has to map
 * the name.
 */
export type ToggleEthWalletNotInDeviceModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleEthWalletNotInDeviceModalMutation = { __typename?: 'Mutation', toggleEthWalletNotInDeviceModal?: boolean | null };

export type ToggleNotificationsOffExistingAlertsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleNotificationsOffExistingAlertsModalMutation = { __typename?: 'Mutation', toggleNotificationsOffExistingAlertsModal?: boolean | null };

/**
 * This modal and the existing-alerts one have separate flags and separate mutations. Neither
 * operation mentions the other, so a request to open this one carries no instruction to close its
 * sibling.
 */
export type ToggleNotificationsOffNoAlertsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleNotificationsOffNoAlertsModalMutation = { __typename?: 'Mutation', toggleNotificationsOffNoAlertsModal?: boolean | null };

export type ToggleInsufficientFundsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleInsufficientFundsModalMutation = { __typename?: 'Mutation', toggleInsufficientFundsModal?: boolean | null };

export type ToggleEnableBiometricsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleEnableBiometricsModalMutation = { __typename?: 'Mutation', toggleEnableBiometricsModal?: boolean | null };

export type ToggleLearnAnnouncementModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleLearnAnnouncementModalMutation = { __typename?: 'Mutation', toggleLearnAnnouncementModal?: boolean | null };

/**
 * From this mutation on, the query side of each modal is a nested object, yet the input stays
 * flat. Pass `{ isOpened: true }`, not an object wrapped in `featureFlagDisabledModal`.
 */
export type ToggleFeatureFlagDisabledModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleFeatureFlagDisabledModalMutation = { __typename?: 'Mutation', toggleFeatureFlagDisabledModal?: boolean | null };

export type ToggleDeletePriceAlertModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
  /**
   * Optional, so `{ isOpened: false }` is enough to close the modal. Opening without an id
   * type-checks too, so a reader of `deletePriceAlertModal.priceAlertId` must be ready for null
   * even while `isOpened` is true.
   */
  priceAlertId?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ToggleDeletePriceAlertModalMutation = { __typename?: 'Mutation', toggleDeletePriceAlertModal?: boolean | null };

export type ToggleMaxAlertsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
  /**
   * A plain string here, whereas the about-wallet mutation takes the `Currency` type from
   * `./inputs`. The compiler accepts any text, so it will not catch a misspelled currency.
   */
  currency?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ToggleMaxAlertsModalMutation = { __typename?: 'Mutation', toggleMaxAlertsModal?: boolean | null };

export type ToggleTurningOffNotificationsModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleTurningOffNotificationsModalMutation = { __typename?: 'Mutation', toggleTurningOffNotificationsModal?: boolean | null };

/**
 * The resend, changed and confirmed email prompts are three independent objects in the query. The
 * types allow more than one of them to be open at once, so a component that must show a single
 * prompt needs its own order of preference.
 */
export type ToggleResendConfirmationEmailPromptModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleResendConfirmationEmailPromptModalMutation = { __typename?: 'Mutation', toggleResendConfirmationEmailPromptModal?: boolean | null };

export type ToggleChangedEmailAddressPromptModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleChangedEmailAddressPromptModalMutation = { __typename?: 'Mutation', toggleChangedEmailAddressPromptModal?: boolean | null };

export type ToggleConfirmedEmailAddressPromptModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleConfirmedEmailAddressPromptModalMutation = { __typename?: 'Mutation', toggleConfirmedEmailAddressPromptModal?: boolean | null };

export type ToggleAboutWalletModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
  /**
   * Typed as `Currency` on both the input and the query side, so a value read from
   * `aboutWalletModal` can be passed back here without conversion.
   */
  currency?: Types.InputMaybe<Types.Currency>;
  type?: Types.InputMaybe<Types.WalletTypes>;
  /**
   * Required even though `currency` and `type` are optional, so a closing call has to send it as
   * well. The smallest valid input is `{ isOpened: false, userHasVault: false }`; leaving out the
   * second key is a compile error.
   */
  userHasVault: Types.Scalars['Boolean']['input'];
}>;


export type ToggleAboutWalletModalMutation = { __typename?: 'Mutation', toggleAboutWalletModal?: boolean | null };

export type ToggleShareQrCodeModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
  /**
   * Required in both directions: a caller that only wants to close the modal must still supply
   * some string next to `isOpened: false`.
   */
  value: Types.Scalars['String']['input'];
  /**
   * Optional on input, but the query types `shareQRCodeModal.label` as a non-null string. Whatever
   * handles the mutation has to settle on a string when the label is left out, or the query's type
   * no longer holds.
   */
  label?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


/**
 * As with the Touch ID modal, casing differs between the two worlds: TypeScript names use
 * `QrCode`, the field and this key use `QRCode`.
 */
export type ToggleShareQrCodeModalMutation = { __typename?: 'Mutation', toggleShareQRCodeModal?: boolean | null };

export type ToggleEmailChangeErrorModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
  /**
   * May be omitted, and the query returns it as nullable, so code that picks a message by
   * `errorType` needs a branch for null.
   */
  errorType?: Types.InputMaybe<Types.EmailChangeError>;
}>;


export type ToggleEmailChangeErrorModalMutation = { __typename?: 'Mutation', toggleEmailChangeErrorModal?: boolean | null };

export type ToggleTavoToCorvaneMigrationConsentModalMutationVariables = Types.Exact<{
  isOpened: Types.Scalars['Boolean']['input'];
}>;


export type ToggleTavoToCorvaneMigrationConsentModalMutation = { __typename?: 'Mutation', toggleTavoToCorvaneMigrationConsentModal?: boolean | null };

export const ModalsStateDataDocument = parse(`query ModalsStateData {
  Modals @client {
    isRateAppModalOpen
    isNotificationsModalOpen
    isRequestPushNotificationsModalOpen
    isEnableWalletTouchIDModalOpen
    isLostDevicePairingModalOpen
    isEthWalletNotInDeviceModalOpen
    isNotificationsOffExistingAlertsModalOpen
    isNotificationsOffNoAlertsModalOpen
    isInsufficientFundsModalOpen
    isEnableBiometricsModalOpen
    isLearnAnnouncementModalOpen
    featureFlagDisabledModal {
      __typename
      isOpened
    }
    deletePriceAlertModal {
      __typename
      isOpened
      priceAlertId
    }
    maxAlertsModal {
      __typename
      isOpened
      currency
    }
    turningOffNotificationsModal {
      __typename
      isOpened
    }
    resendConfirmationEmailPromptModal {
      __typename
      isOpened
    }
    changedEmailAddressPromptModal {
      __typename
      isOpened
    }
    confirmedEmailAddressPromptModal {
      __typename
      isOpened
    }
    aboutWalletModal {
      __typename
      isOpened
      currency
      type
      userHasVault
    }
    shareQRCodeModal {
      __typename
      isOpened
      value
      label
    }
    emailChangeErrorModal {
      __typename
      isOpened
      errorType
    }
    tavoToCorvaneMigrationConsentModal {
      __typename
      isOpened
    }
    id
    __typename
  }
}`, { noLocation: true }) as TypedDocumentNode<ModalsStateDataQuery, ModalsStateDataQueryVariables>;
/**
 * The query selects every modal at once, so by default a component using this hook can re-render
 * when any one modal changes, not just the one it shows.
 */
export const useModalsStateDataQuery = (options?: useQuery.Options<ModalsStateDataQuery, ModalsStateDataQueryVariables>) => useQuery(ModalsStateDataDocument, useHookOptions(options));
/**
 * Gives back an execute function along with the result. Nothing is read until that function is
 * called, which suits event handlers, not components that must follow modal state from their first
 * render.
 */
export const useModalsStateDataLazyQuery = (options?: useLazyQuery.Options<ModalsStateDataQuery, ModalsStateDataQueryVariables>) => useLazyQuery(ModalsStateDataDocument, useHookOptions(options));
/**
 * Suspends the component until data is available, so a `Suspense` boundary is needed above it. Its
 * options type takes only the variables type, unlike the two hooks above, which also take the
 * result type.
 */
export const useModalsStateDataSuspenseQuery = (options?: useSuspenseQuery.Options<ModalsStateDataQueryVariables>) => useSuspenseQuery(ModalsStateDataDocument, useHookOptions(options));

/**
 * `parse` runs at import, so a syntax error in one of these strings stops the whole module from
 * loading, along with its other hooks. `noLocation` leaves source positions out of the syntax
 * tree; running the operation does not need them. The cast is unchecked: if `$isOpened` were
 * renamed in the text alone, callers would still compile, but the value they pass would no longer
 * reach the argument.
 */
export const ToggleRateAppModalDocument = parse(`mutation toggleRateAppModal($isOpened: Boolean!) {
  toggleRateAppModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleRateAppModalMutation, ToggleRateAppModalMutationVariables>;
/**
 * Rendering only prepares the mutation. It returns a pair whose first item runs it, so variables
 * can wait until the event: `const [toggle] = useToggleRateAppModalMutation()`, then `toggle({
 * variables: { isOpened: true } })`. That is why `options` can be left out although `isOpened` is
 * required.
 */
export const useToggleRateAppModalMutation = (options?: useMutation.Options<ToggleRateAppModalMutation, ToggleRateAppModalMutationVariables>) => useMutation(ToggleRateAppModalDocument, useHookOptions(options));

/**
 * The inner name, not the operation name after `mutation`, decides what runs: Apollo Client looks
 * up a local resolver for the field `toggleNotificationsModal` on `Mutation`. Renaming the field
 * here without renaming the resolver breaks the link.
 */
export const ToggleNotificationsModalDocument = parse(`mutation toggleNotificationsModal($isOpened: Boolean!) {
  toggleNotificationsModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleNotificationsModalMutation, ToggleNotificationsModalMutationVariables>;
/**
 * `useHookOptions` is called on each render, before `useMutation`, and receives undefined when no
 * options are given. As with other hooks, this wrapper must be called unconditionally at the top
 * level of a component or hook.
 */
export const useToggleNotificationsModalMutation = (options?: useMutation.Options<ToggleNotificationsModalMutation, ToggleNotificationsModalMutationVariables>) => useMutation(ToggleNotificationsModalDocument, useHookOptions(options));

export const ToggleRequestPushNotificationsModalDocument = parse(`mutation toggleRequestPushNotificationsModal($isOpened: Boolean!) {
  toggleRequestPushNotificationsModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleRequestPushNotificationsModalMutation, ToggleRequestPushNotificationsModalMutationVariables>;
export const useToggleRequestPushNotificationsModalMutation = (options?: useMutation.Options<ToggleRequestPushNotificationsModalMutation, ToggleRequestPushNotificationsModalMutationVariables>) => useMutation(ToggleRequestPushNotificationsModalDocument, useHookOptions(options));

/**
 * GraphQL names are case-sensitive. Changing `TouchID` to match the `TouchId` of the TypeScript
 * names would select a different field.
 */
export const ToggleEnableWalletTouchIdModalDocument = parse(`mutation toggleEnableWalletTouchIDModal($isOpened: Boolean!) {
  toggleEnableWalletTouchIDModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleEnableWalletTouchIdModalMutation, ToggleEnableWalletTouchIdModalMutationVariables>;
export const useToggleEnableWalletTouchIdModalMutation = (options?: useMutation.Options<ToggleEnableWalletTouchIdModalMutation, ToggleEnableWalletTouchIdModalMutationVariables>) => useMutation(ToggleEnableWalletTouchIdModalDocument, useHookOptions(options));

export const ToggleLostDevicePairingModalDocument = parse(`mutation toggleLostDevicePairingModal($isOpened: Boolean!) {
  toggleLostDevicePairingModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleLostDevicePairingModalMutation, ToggleLostDevicePairingModalMutationVariables>;
/**
 * The second item of the returned pair tracks `loading`, `error` and `data` for this hook
 * instance. Two components that both call the hook do not see each other's status; what they can
 * share is the modal state read through the query.
 */
export const useToggleLostDevicePairingModalMutation = (options?: useMutation.Options<ToggleLostDevicePairingModalMutation, ToggleLostDevicePairingModalMutationVariables>) => useMutation(ToggleLostDevicePairingModalDocument, useHookOptions(options));

export const ToggleEthWalletNotInDeviceModalDocument = parse(`mutation toggleEthWalletNotInDeviceModal($isOpened: Boolean!) {
  toggleEthWalletNotInDeviceModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleEthWalletNotInDeviceModalMutation, ToggleEthWalletNotInDeviceModalMutationVariables>;
export const useToggleEthWalletNotInDeviceModalMutation = (options?: useMutation.Options<ToggleEthWalletNotInDeviceModalMutation, ToggleEthWalletNotInDeviceModalMutationVariables>) => useMutation(ToggleEthWalletNotInDeviceModalDocument, useHookOptions(options));

/**
 * The scalar result has no `__typename` or `id`, so the response cannot update the cached
 * `ModalsState` object by itself. Readers of the query see a change only if the code handling the
 * mutation writes to the state behind `Modals`.
 */
export const ToggleNotificationsOffExistingAlertsModalDocument = parse(`mutation toggleNotificationsOffExistingAlertsModal($isOpened: Boolean!) {
  toggleNotificationsOffExistingAlertsModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleNotificationsOffExistingAlertsModalMutation, ToggleNotificationsOffExistingAlertsModalMutationVariables>;
export const useToggleNotificationsOffExistingAlertsModalMutation = (options?: useMutation.Options<ToggleNotificationsOffExistingAlertsModalMutation, ToggleNotificationsOffExistingAlertsModalMutationVariables>) => useMutation(ToggleNotificationsOffExistingAlertsModalDocument, useHookOptions(options));

export const ToggleNotificationsOffNoAlertsModalDocument = parse(`mutation toggleNotificationsOffNoAlertsModal($isOpened: Boolean!) {
  toggleNotificationsOffNoAlertsModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleNotificationsOffNoAlertsModalMutation, ToggleNotificationsOffNoAlertsModalMutationVariables>;
export const useToggleNotificationsOffNoAlertsModalMutation = (options?: useMutation.Options<ToggleNotificationsOffNoAlertsModalMutation, ToggleNotificationsOffNoAlertsModalMutationVariables>) => useMutation(ToggleNotificationsOffNoAlertsModalDocument, useHookOptions(options));

export const ToggleInsufficientFundsModalDocument = parse(`mutation toggleInsufficientFundsModal($isOpened: Boolean!) {
  toggleInsufficientFundsModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleInsufficientFundsModalMutation, ToggleInsufficientFundsModalMutationVariables>;
/**
 * Unless the options in force deal with errors, the promise from the mutate function rejects when
 * the mutation fails, so a caller that awaits it before continuing should expect a throw.
 */
export const useToggleInsufficientFundsModalMutation = (options?: useMutation.Options<ToggleInsufficientFundsModalMutation, ToggleInsufficientFundsModalMutationVariables>) => useMutation(ToggleInsufficientFundsModalDocument, useHookOptions(options));

export const ToggleEnableBiometricsModalDocument = parse(`mutation toggleEnableBiometricsModal($isOpened: Boolean!) {
  toggleEnableBiometricsModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleEnableBiometricsModalMutation, ToggleEnableBiometricsModalMutationVariables>;
export const useToggleEnableBiometricsModalMutation = (options?: useMutation.Options<ToggleEnableBiometricsModalMutation, ToggleEnableBiometricsModalMutationVariables>) => useMutation(ToggleEnableBiometricsModalDocument, useHookOptions(options));

export const ToggleLearnAnnouncementModalDocument = parse(`mutation toggleLearnAnnouncementModal($isOpened: Boolean!) {
  toggleLearnAnnouncementModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleLearnAnnouncementModalMutation, ToggleLearnAnnouncementModalMutationVariables>;
export const useToggleLearnAnnouncementModalMutation = (options?: useMutation.Options<ToggleLearnAnnouncementModalMutation, ToggleLearnAnnouncementModalMutationVariables>) => useMutation(ToggleLearnAnnouncementModalDocument, useHookOptions(options));

/**
 * The argument list gives no hint that the query exposes this modal as an object with `isOpened`
 * inside. Translating the flat argument into that nested shape is left to the resolver.
 */
export const ToggleFeatureFlagDisabledModalDocument = parse(`mutation toggleFeatureFlagDisabledModal($isOpened: Boolean!) {
  toggleFeatureFlagDisabledModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleFeatureFlagDisabledModalMutation, ToggleFeatureFlagDisabledModalMutationVariables>;
export const useToggleFeatureFlagDisabledModalMutation = (options?: useMutation.Options<ToggleFeatureFlagDisabledModalMutation, ToggleFeatureFlagDisabledModalMutationVariables>) => useMutation(ToggleFeatureFlagDisabledModalDocument, useHookOptions(options));

/**
 * `$priceAlertId` has neither `!` nor a default, so leaving it out gives the argument no value.
 * With `{ isOpened: true, priceAlertId: 'a1' }` the call becomes
 * `toggleDeletePriceAlertModal(isOpened: true, priceAlertId: "a1")`.
 */
export const ToggleDeletePriceAlertModalDocument = parse(`mutation toggleDeletePriceAlertModal($isOpened: Boolean!, $priceAlertId: String) {
  toggleDeletePriceAlertModal(isOpened: $isOpened, priceAlertId: $priceAlertId) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleDeletePriceAlertModalMutation, ToggleDeletePriceAlertModalMutationVariables>;
export const useToggleDeletePriceAlertModalMutation = (options?: useMutation.Options<ToggleDeletePriceAlertModalMutation, ToggleDeletePriceAlertModalMutationVariables>) => useMutation(ToggleDeletePriceAlertModalDocument, useHookOptions(options));

/**
 * `String` here has to agree with the `Scalars['String']` input type above; narrowing it to
 * `Currency` means changing both, plus the `currency` type of `maxAlertsModal` in the query
 * result.
 */
export const ToggleMaxAlertsModalDocument = parse(`mutation toggleMaxAlertsModal($isOpened: Boolean!, $currency: String) {
  toggleMaxAlertsModal(isOpened: $isOpened, currency: $currency) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleMaxAlertsModalMutation, ToggleMaxAlertsModalMutationVariables>;
export const useToggleMaxAlertsModalMutation = (options?: useMutation.Options<ToggleMaxAlertsModalMutation, ToggleMaxAlertsModalMutationVariables>) => useMutation(ToggleMaxAlertsModalDocument, useHookOptions(options));

export const ToggleTurningOffNotificationsModalDocument = parse(`mutation toggleTurningOffNotificationsModal($isOpened: Boolean!) {
  toggleTurningOffNotificationsModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleTurningOffNotificationsModalMutation, ToggleTurningOffNotificationsModalMutationVariables>;
export const useToggleTurningOffNotificationsModalMutation = (options?: useMutation.Options<ToggleTurningOffNotificationsModalMutation, ToggleTurningOffNotificationsModalMutationVariables>) => useMutation(ToggleTurningOffNotificationsModalDocument, useHookOptions(options));

export const ToggleResendConfirmationEmailPromptModalDocument = parse(`mutation toggleResendConfirmationEmailPromptModal($isOpened: Boolean!) {
  toggleResendConfirmationEmailPromptModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleResendConfirmationEmailPromptModalMutation, ToggleResendConfirmationEmailPromptModalMutationVariables>;
export const useToggleResendConfirmationEmailPromptModalMutation = (options?: useMutation.Options<ToggleResendConfirmationEmailPromptModalMutation, ToggleResendConfirmationEmailPromptModalMutationVariables>) => useMutation(ToggleResendConfirmationEmailPromptModalDocument, useHookOptions(options));

export const ToggleChangedEmailAddressPromptModalDocument = parse(`mutation toggleChangedEmailAddressPromptModal($isOpened: Boolean!) {
  toggleChangedEmailAddressPromptModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleChangedEmailAddressPromptModalMutation, ToggleChangedEmailAddressPromptModalMutationVariables>;
export const useToggleChangedEmailAddressPromptModalMutation = (options?: useMutation.Options<ToggleChangedEmailAddressPromptModalMutation, ToggleChangedEmailAddressPromptModalMutationVariables>) => useMutation(ToggleChangedEmailAddressPromptModalDocument, useHookOptions(options));

export const ToggleConfirmedEmailAddressPromptModalDocument = parse(`mutation toggleConfirmedEmailAddressPromptModal($isOpened: Boolean!) {
  toggleConfirmedEmailAddressPromptModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleConfirmedEmailAddressPromptModalMutation, ToggleConfirmedEmailAddressPromptModalMutationVariables>;
export const useToggleConfirmedEmailAddressPromptModalMutation = (options?: useMutation.Options<ToggleConfirmedEmailAddressPromptModalMutation, ToggleConfirmedEmailAddressPromptModalMutationVariables>) => useMutation(ToggleConfirmedEmailAddressPromptModalDocument, useHookOptions(options));

/**
 * Each value is named twice, once as a declared variable and once as an argument. Adding another
 * needs both places and the variables type, because a variable that is declared but not passed on
 * never reaches the field. Arguments match by name, so their order does not matter.
 */
export const ToggleAboutWalletModalDocument = parse(`mutation toggleAboutWalletModal($isOpened: Boolean!, $currency: Currency, $type: WalletTypes, $userHasVault: Boolean!) {
  toggleAboutWalletModal(
    isOpened: $isOpened
    currency: $currency
    type: $type
    userHasVault: $userHasVault
  ) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleAboutWalletModalMutation, ToggleAboutWalletModalMutationVariables>;
export const useToggleAboutWalletModalMutation = (options?: useMutation.Options<ToggleAboutWalletModalMutation, ToggleAboutWalletModalMutationVariables>) => useMutation(ToggleAboutWalletModalDocument, useHookOptions(options));

/**
 * `$value` is marked `!` and `$label` is not, mirroring the required and optional keys of the
 * variables type. Changing one side alone makes the compiler enforce a different rule from the one
 * the document states.
 */
export const ToggleShareQrCodeModalDocument = parse(`mutation toggleShareQRCodeModal($isOpened: Boolean!, $value: String!, $label: String) {
  toggleShareQRCodeModal(isOpened: $isOpened, value: $value, label: $label) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleShareQrCodeModalMutation, ToggleShareQrCodeModalMutationVariables>;
export const useToggleShareQrCodeModalMutation = (options?: useMutation.Options<ToggleShareQrCodeModalMutation, ToggleShareQrCodeModalMutationVariables>) => useMutation(ToggleShareQrCodeModalDocument, useHookOptions(options));

/**
 * `parse` checks syntax only, not whether `EmailChangeError` exists in a schema. A misspelled type
 * name here would still load without an error.
 */
export const ToggleEmailChangeErrorModalDocument = parse(`mutation toggleEmailChangeErrorModal($isOpened: Boolean!, $errorType: EmailChangeError) {
  toggleEmailChangeErrorModal(isOpened: $isOpened, errorType: $errorType) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleEmailChangeErrorModalMutation, ToggleEmailChangeErrorModalMutationVariables>;
export const useToggleEmailChangeErrorModalMutation = (options?: useMutation.Options<ToggleEmailChangeErrorModalMutation, ToggleEmailChangeErrorModalMutationVariables>) => useMutation(ToggleEmailChangeErrorModalDocument, useHookOptions(options));

export const ToggleTavoToCorvaneMigrationConsentModalDocument = parse(`mutation toggleTavoToCorvaneMigrationConsentModal($isOpened: Boolean!) {
  toggleTavoToCorvaneMigrationConsentModal(isOpened: $isOpened) @client
}`, { noLocation: true }) as TypedDocumentNode<ToggleTavoToCorvaneMigrationConsentModalMutation, ToggleTavoToCorvaneMigrationConsentModalMutationVariables>;
/**
 * Passing variables for the wrong modal is not caught here, since the type holds just `isOpened`,
 * but the document is fixed by the wrapper, so this hook can only run
 * `toggleTavoToCorvaneMigrationConsentModal`.
 */
export const useToggleTavoToCorvaneMigrationConsentModalMutation = (options?: useMutation.Options<ToggleTavoToCorvaneMigrationConsentModalMutation, ToggleTavoToCorvaneMigrationConsentModalMutationVariables>) => useMutation(ToggleTavoToCorvaneMigrationConsentModalDocument, useHookOptions(options));
