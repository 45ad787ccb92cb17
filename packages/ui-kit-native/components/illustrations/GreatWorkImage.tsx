import { vaultPicture } from './picture';
import { ClappingHands } from './pieces/ClappingHands';
import { paint } from './pieces/paint';

export const GreatWorkImage = vaultPicture(<ClappingHands front={paint.night} rear={paint.orange} palm={paint.pink} />);
