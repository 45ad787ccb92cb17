import { CrossBadge } from './pieces/Badges';
import { PriceAlert } from './pieces/PriceAlert';
import { scene } from './scene';

export const FancyDeletePriceAlertIcon = scene(
  { id: 'delete-price-alert', disc: [97.5, 95] },
  <>
    <PriceAlert />
    <CrossBadge x={116} y={139} />
  </>,
);
