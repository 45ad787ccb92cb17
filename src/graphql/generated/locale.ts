/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
/**
 * The `never` index signature makes passing any variable a type error, matching an operation that
 * declares none.
 */
export type LocaleStateQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * `__typename` is required on `Locale` because the query selects it, and optional at the root,
 * where it is not selected.
 */
export type LocaleStateQuery = { __typename?: 'Query', Locale: { __typename: 'LocaleState', locale: string } };

export type UpdateLocaleStateProtectedMutationVariables = Types.Exact<{
  locale: Types.Scalars['String']['input'];
}>;


/**
 * The key is the field `updateLocaleState`, without the `Protected` of the operation name, and its
 * value may be null.
 */
export type UpdateLocaleStateProtectedMutation = { __typename?: 'Mutation', updateLocaleState?: boolean | null };

/**
 * Parsed when the module loads, so a syntax error throws on import. The cast is not checked
 * against the text, so selection and result type must change together.
 */
export const LocaleStateDocument = parse(`query localeState {
  Locale @client {
    __typename
    locale
  }
}`, { noLocation: true }) as TypedDocumentNode<LocaleStateQuery, LocaleStateQueryVariables>;
export const useLocaleStateQuery = (options?: useQuery.Options<LocaleStateQuery, LocaleStateQueryVariables>) => useQuery(LocaleStateDocument, useHookOptions(options));
/**
 * Rendering does not start this query; it runs when the returned execute function is called.
 */
export const useLocaleStateLazyQuery = (options?: useLazyQuery.Options<LocaleStateQuery, LocaleStateQueryVariables>) => useLazyQuery(LocaleStateDocument, useHookOptions(options));
export const useLocaleStateSuspenseQuery = (options?: useSuspenseQuery.Options<LocaleStateQueryVariables>) => useSuspenseQuery(LocaleStateDocument, useHookOptions(options));

export const UpdateLocaleStateProtectedDocument = parse(`mutation updateLocaleStateProtected($locale: String!) {
  updateLocaleState(locale: $locale) @client
}`, { noLocation: true }) as TypedDocumentNode<UpdateLocaleStateProtectedMutation, UpdateLocaleStateProtectedMutationVariables>;
export const useUpdateLocaleStateProtectedMutation = (options?: useMutation.Options<UpdateLocaleStateProtectedMutation, UpdateLocaleStateProtectedMutationVariables>) => useMutation(UpdateLocaleStateProtectedDocument, useHookOptions(options));
