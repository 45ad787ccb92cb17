import { AlertBitcoin } from '@kit/Icons/AlertBitcoin';
import { AlertEthereum } from '@kit/Icons/AlertEthereum';

export const alertIcons = { BTC: AlertBitcoin, ETH: AlertEthereum };
