/*
 * Shows the shared ChainedCoins, supplying the placement of both currency signs.
 */
import { ChainedCoins } from './pieces/ChainedCoins';
import { scene } from './scene';

export const FancyPimsBlockchainEuro = scene(
  { disc: [96, 96] },
  <ChainedCoins bitcoinSignAt="translate(63.6 121.4) rotate(2)" euroSignAt="translate(124.9 75.7)" />,
);
