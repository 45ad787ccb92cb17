import {
  type UpdateSendCryptoDeepLinkStateMutationVariables,
  WealthStateDocument,
  type WealthStateQuery,
} from '@/graphql/generated/createVault';
import { type LocalMutation, updateRecordIfPresent } from './localRecord';

export const WEALTH_STATE_QUERY = WealthStateDocument;

export const initialWealth: WealthStateQuery = {
  Wealth: {
    __typename: 'WealthState',
    id: 'Wealth',
    sendCrypto: { __typename: 'WealthSendCrypto', deepLinkSendCrypto: false, address: '', amount: '', currency: '' },
  },
};

const updateSendCryptoDeepLinkState: LocalMutation<UpdateSendCryptoDeepLinkStateMutationVariables> = (
  _root,
  variables,
  { client },
) =>
  updateRecordIfPresent(client.cache, WEALTH_STATE_QUERY, 'Wealth', ({ sendCrypto }) => ({
    sendCrypto: { ...sendCrypto, ...variables.sendCrypto } as typeof sendCrypto,
  }));

export const wealthMutations = { updateSendCryptoDeepLinkState };
