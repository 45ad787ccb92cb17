import { ThreeCoins } from './pieces/ThreeCoins';
import { scene } from './scene';

export const FancyBlockchainWalletIcon = scene({ id: 'crypto', disc: [98, 98] }, <ThreeCoins />);
