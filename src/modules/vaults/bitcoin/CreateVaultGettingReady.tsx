import { EventNames } from '@corvane/constants/events';
import { HandShowingCoins } from '@kit/illustrations/HandShowingCoins';
import { ThingsNeeded } from '../components/ThingsNeeded';

export const CreateVaultGettingReady = () => (
  <ThingsNeeded screenEvent={EventNames.WALLET_BTC_CREATE_NEED_SCREEN} imageComponent={<HandShowingCoins />} />
);
