import { ThreeCoins } from './pieces/ThreeCoins';
import { scene } from './scene';

export const FancyCryptoIcon = scene({ id: 'crypto', disc: [98, 98] }, <ThreeCoins />);
