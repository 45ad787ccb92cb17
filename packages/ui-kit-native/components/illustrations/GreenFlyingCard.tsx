import { picture } from './picture';
import { FlyingCard } from './pieces/FlyingCard';
import { paint } from './pieces/paint';

export const GreenFlyingCard = picture(
  [233, 181],
  <FlyingCard wings="#C4F3A5" card={paint.lime} stripes={paint.grass} lines={paint.moss} chip="white" />,
);
