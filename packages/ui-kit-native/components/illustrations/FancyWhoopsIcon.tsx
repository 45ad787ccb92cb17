import { DroppedIceCream } from './pieces/DroppedIceCream';
import { scene } from './scene';

export const FancyWhoopsIcon = scene({ id: 'whoops', disc: [97, 95], isOnWhite: true }, <DroppedIceCream />);
