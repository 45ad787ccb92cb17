import { vaultPicture } from './picture';
import { ClappingHands } from './pieces/ClappingHands';
import { paint } from './pieces/paint';

export const GreatWorkImage = vaultPicture(<ClappingHands rear={paint.orange} palm={paint.pink} />);
