import { picture } from './picture';
import { ClappingHands } from './pieces/ClappingHands';
import { paint } from './pieces/paint';

export const HandsClappingOrange = picture([327, 327], <ClappingHands rear={paint.coral} palm={paint.mint} />);
