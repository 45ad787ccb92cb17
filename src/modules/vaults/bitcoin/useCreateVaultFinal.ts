import { useApolloClient } from '@apollo/client/react';
import { env } from '@corvane/constants/environment';
import { EventNames } from '@corvane/constants/events';
import { BtcCreateWalletStateDocument } from '@/graphql/generated/createVault';
import type { WalletCreationInput } from '@/graphql/generated/inputs';
import { UserQueryDocument } from '@/graphql/generated/user';
import { CreateWalletDocument } from '@/graphql/generated/vaults';
import { InvariantError } from '@/services/errorHandling/InvariantError';
import { hashPassword } from '@/services/vaultKeys/hashPassword';
import { encryptKey } from '@/services/vaultKeys/keyEncryption';
import { useRegistration } from '../components/useRegistration';

const TEST_ENVIRONMENTS = ['development', 'test', 'staging'];
const getCoin = () => (TEST_ENVIRONMENTS.includes(String(env('REACT_APP_ENV'))) ? 'tbtc' : 'btc');

export function useCreateVaultFinal() {
  const client = useApolloClient();

  const prepare = async (): Promise<WalletCreationInput> => {
    const record = client.readQuery({ query: BtcCreateWalletStateDocument })?.BTCCreateWallet;
    if (!record?.password) throw new InvariantError('Password is required');
    const { data } = await client.query({ query: UserQueryDocument });
    if (!data?.user?.clientSecret) throw new InvariantError('Secret is required');
    if (!record.mainKeypair || !record.backupKeypair) throw new InvariantError('Invalid Key generated');
    const hashedPassword = hashPassword(record.password, data.user.clientSecret);
    return {
      coin: getCoin(),
      userKeychain: {
        pub: record.mainKeypair.pub,
        encryptedPrv: await encryptKey(hashedPassword, record.mainKeypair.prv),
      },
      backupKeychain: { pub: record.backupKeypair.pub },
    };
  };

  return useRegistration({
    prepare,
    register: (input: WalletCreationInput) => client.mutate({ mutation: CreateWalletDocument, variables: { input } }),
    keysOf: ({ userKeychain, backupKeychain }) => ({ publicKeys: [userKeychain.pub, backupKeychain.pub] }),
    completedEvent: EventNames.WALLET_BTC_CREATE_COMPLETED_SCREEN,
  });
}
