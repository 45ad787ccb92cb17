import { FirstTrade } from './pieces/ChainedCoins';
import { scene } from './scene';

export const FancyBlockchainEuroIcon = scene(
  { id: 'blockchain-euro', disc: [96, 96], isOnWhite: true },
  <FirstTrade />,
);
