/* eslint-disable */
// Written by `npm run codegen`.
import { parse } from 'graphql';
import type { TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSuspenseQuery } from '@apollo/client/react';
import { useHookOptions } from '../hookOptions';
import type * as Types from './inputs';
export type GetNotificationsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * The state and its items have a required __typename because the document selects it; on Query it
 * is not selected, hence optional. The notifications array is not nullable, so it can be mapped
 * without a check, while description and duration do need one.
 */
export type GetNotificationsQuery = { __typename?: 'Query', Notifications: { __typename: 'NotificationsState', id: string, notifications: Array<{ __typename: 'SingleNotificationState', id: string, message: string, description?: string | null, mood: Types.NotificationMood, duration?: number | null }> } };

export type ShowMessageMutationVariables = Types.Exact<{
  /**
   * Optional keys mirror the nullable variables of the document. message and mood are marked !
   * there and are required here too.
   */
  id?: Types.InputMaybe<Types.Scalars['String']['input']>;
  message: Types.Scalars['String']['input'];
  mood: Types.NotificationMood;
  description?: Types.InputMaybe<Types.Scalars['String']['input']>;
  duration?: Types.InputMaybe<Types.Scalars['Int']['input']>;
}>;


/**
 * No notification comes back, so a caller that needs the changed list has to read it through
 * getNotifications.
 */
export type ShowMessageMutation = { __typename?: 'Mutation', notify?: boolean | null };

export type RemoveSingleNotificationMutationVariables = Types.Exact<{
  id: Types.Scalars['String']['input'];
}>;


export type RemoveSingleNotificationMutation = { __typename?: 'Mutation', removeSingleNotification?: boolean | null };

export type RemoveNotificationsExceptMutationVariables = Types.Exact<{
  id: Types.Scalars['String']['input'];
}>;


export type RemoveNotificationsExceptMutation = { __typename?: 'Mutation', removeNotificationsExcept?: boolean | null };

export type RemoveNotificationsMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type RemoveNotificationsMutation = { __typename?: 'Mutation', removeNotifications?: boolean | null };

/**
 * Selecting both id and __typename lets Apollo's default cache keys store the state and its items
 * as entries of their own, for example SingleNotificationState:a1 for an item with id a1. Without
 * one of them the object would be embedded in its parent.
 */
export const GetNotificationsDocument = parse(`query getNotifications {
  Notifications @client {
    id
    __typename
    notifications {
      id
      message
      description
      mood
      duration
      __typename
    }
  }
}`, { noLocation: true }) as TypedDocumentNode<GetNotificationsQuery, GetNotificationsQueryVariables>;
export const useGetNotificationsQuery = (options?: useQuery.Options<GetNotificationsQuery, GetNotificationsQueryVariables>) => useQuery(GetNotificationsDocument, useHookOptions(options));
export const useGetNotificationsLazyQuery = (options?: useLazyQuery.Options<GetNotificationsQuery, GetNotificationsQueryVariables>) => useLazyQuery(GetNotificationsDocument, useHookOptions(options));
export const useGetNotificationsSuspenseQuery = (options?: useSuspenseQuery.Options<GetNotificationsQueryVariables>) => useSuspenseQuery(GetNotificationsDocument, useHookOptions(options));

export const ShowMessageDocument = parse(`mutation showMessage($id: String, $message: String!, $mood: NotificationMood!, $description: String, $duration: Int) {
  notify(
    id: $id
    message: $message
    mood: $mood
    description: $description
    duration: $duration
  ) @client
}`, { noLocation: true }) as TypedDocumentNode<ShowMessageMutation, ShowMessageMutationVariables>;
export const useShowMessageMutation = (options?: useMutation.Options<ShowMessageMutation, ShowMessageMutationVariables>) => useMutation(ShowMessageDocument, useHookOptions(options));

export const RemoveSingleNotificationDocument = parse(`mutation removeSingleNotification($id: String!) {
  removeSingleNotification(id: $id) @client
}`, { noLocation: true }) as TypedDocumentNode<RemoveSingleNotificationMutation, RemoveSingleNotificationMutationVariables>;
export const useRemoveSingleNotificationMutation = (options?: useMutation.Options<RemoveSingleNotificationMutation, RemoveSingleNotificationMutationVariables>) => useMutation(RemoveSingleNotificationDocument, useHookOptions(options));

export const RemoveNotificationsExceptDocument = parse(`mutation removeNotificationsExcept($id: String!) {
  removeNotificationsExcept(id: $id) @client
}`, { noLocation: true }) as TypedDocumentNode<RemoveNotificationsExceptMutation, RemoveNotificationsExceptMutationVariables>;
export const useRemoveNotificationsExceptMutation = (options?: useMutation.Options<RemoveNotificationsExceptMutation, RemoveNotificationsExceptMutationVariables>) => useMutation(RemoveNotificationsExceptDocument, useHookOptions(options));

/**
 * Takes no arguments, unlike the two removals above, so the mutate function can be called without
 * variables.
 */
export const RemoveNotificationsDocument = parse(`mutation removeNotifications {
  removeNotifications @client
}`, { noLocation: true }) as TypedDocumentNode<RemoveNotificationsMutation, RemoveNotificationsMutationVariables>;
export const useRemoveNotificationsMutation = (options?: useMutation.Options<RemoveNotificationsMutation, RemoveNotificationsMutationVariables>) => useMutation(RemoveNotificationsDocument, useHookOptions(options));
