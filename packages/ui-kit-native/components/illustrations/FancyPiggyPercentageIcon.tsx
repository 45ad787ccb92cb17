/*
 * Places the shared PiggyWithPercentage drawing in a scene with a disc.
 */
import { PiggyWithPercentage } from './pieces/PiggyBank';
import { scene } from './scene';

export const FancyPiggyPercentageIcon = scene({ id: 'piggy-percentage', disc: [96, 96] }, <PiggyWithPercentage />);
