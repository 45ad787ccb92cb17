import { Wallet } from './pieces/Wallet';
import { scene } from './scene';

export const FancyWalletIcon = scene({ disc: [96, 96] }, <Wallet />);
