import { BitcoinBowl } from './pieces/BitcoinBowl';
import { scene } from './scene';

export const FancyCoinBowlBtcIcon = scene({ id: 'coin-bowl-btc', disc: [96, 96] }, <BitcoinBowl />);
