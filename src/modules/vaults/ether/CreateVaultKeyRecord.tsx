import { EventNames } from '@corvane/constants/events';
import { useEthCreateWalletStateQuery } from '@/graphql/generated/createVault';
import { WordsToTap } from '../components/words/WordsToTap';

export const CreateVaultKeyRecord = () => (
  <WordsToTap
    phrase={useEthCreateWalletStateQuery().data?.ETHCreateWallet.mainKeypair?.phrase ?? []}
    eventPrefix={EventNames.WALLET_ETH_CREATE_TYPE_PAPER_BACKUP_WORDS_SCREEN}
  />
);
