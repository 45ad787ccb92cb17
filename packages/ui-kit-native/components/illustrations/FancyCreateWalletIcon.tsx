import { Wallet } from './pieces/Wallet';
import { scene } from './scene';

export const FancyCreateWalletIcon = scene({ id: 'wallet', disc: [96, 96] }, <Wallet />);
