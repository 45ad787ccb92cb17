import { BitcoinBowl } from './pieces/BitcoinBowl';
import { scene } from './scene';

export const FancyCoinBowlIcon = scene({ id: 'coin-bowl', disc: [96, 96] }, <BitcoinBowl />);
