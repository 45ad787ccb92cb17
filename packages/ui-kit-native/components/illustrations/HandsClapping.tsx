import { resizablePicture } from './picture';
import { ClappingHands } from './pieces/ClappingHands';
import { paint } from './pieces/paint';

export const HandsClapping = resizablePicture(327, <ClappingHands rear={paint.leaf} palm={paint.mint} />);
