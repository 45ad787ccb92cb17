import { TimeToCheck } from '../components/TimeToCheck';
import { useKeypair } from './useKeypair';

export const CreateVaultKeyCheck = () => <TimeToCheck screenEvent={useKeypair().events.check} />;
