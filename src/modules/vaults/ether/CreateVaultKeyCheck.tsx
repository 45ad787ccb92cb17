import { EventNames } from '@corvane/constants/events';
import { TimeToCheck } from '../components/TimeToCheck';

export const CreateVaultKeyCheck = () => (
  <TimeToCheck screenEvent={EventNames.WALLET_ETH_CREATE_PAPER_BACKUP_WORDS_CHECK_SCREEN} />
);
