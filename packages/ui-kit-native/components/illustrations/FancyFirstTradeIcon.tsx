/*
 * Places the shared FirstTrade drawing in a scene with a disc.
 */
import { FirstTrade } from './pieces/ChainedCoins';
import { scene } from './scene';

export const FancyFirstTradeIcon = scene({ id: 'blockchain-euro', disc: [96, 96] }, <FirstTrade />);
