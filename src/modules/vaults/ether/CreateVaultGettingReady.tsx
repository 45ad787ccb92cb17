import { EventNames } from '@corvane/constants/events';
import { HandCoinsImage } from '@kit/illustrations/HandCoinsImage';
import { ThingsNeeded } from '../components/ThingsNeeded';

export const CreateVaultGettingReady = () => (
  <ThingsNeeded screenEvent={EventNames.WALLET_ETH_CREATE_NEED_SCREEN} imageComponent={<HandCoinsImage />} />
);
