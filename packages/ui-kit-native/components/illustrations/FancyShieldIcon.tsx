/*
 * Places the shared StarredShield drawing in a scene with a disc.
 */
import { StarredShield } from './pieces/StarredShield';
import { scene } from './scene';

export const FancyShieldIcon = scene({ id: 'shield', disc: [112, 97], isOnWhite: true }, <StarredShield />);
