import { picture } from './picture';
import { FlyingCard } from './pieces/FlyingCard';
import { paint } from './pieces/paint';

export const WelcomeToCards = picture(
  [233, 181],
  <FlyingCard wings={paint.stone} card={paint.coral} stripes={paint.ink} lines={paint.ink} chip="#F8F7F3" />,
);
