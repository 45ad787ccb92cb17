import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  LocaleStateDocument,
  type LocaleStateQuery,
  type UpdateLocaleStateProtectedMutationVariables,
} from '@/graphql/generated/locale';
import { type LocalMutation, updateRecord } from './localRecord';

export const LOCALE_QUERY = LocaleStateDocument;

export const initialLocale: LocaleStateQuery = { Locale: { __typename: 'LocaleState', locale: 'en' } };

export const localeQueries = { Locale: async () => initialLocale.Locale };

const updateLocaleState: LocalMutation<UpdateLocaleStateProtectedMutationVariables> = (_root, { locale }, { client }) =>
  updateRecord(client.cache, LOCALE_QUERY, 'Locale', () => {
    AsyncStorage.setItem('locale', locale).catch(() => {});
    return { locale };
  });

export const localeMutations = { updateLocaleState };
