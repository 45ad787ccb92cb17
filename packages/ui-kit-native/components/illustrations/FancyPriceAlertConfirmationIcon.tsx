/*
 * Shows the PriceAlert drawing with a TickBadge painted after it.
 */
import { TickBadge } from './pieces/Badges';
import { PriceAlert } from './pieces/PriceAlert';
import { scene } from './scene';

export const FancyPriceAlertConfirmationIcon = scene(
  { id: 'price-alert-confirmation', disc: [97.5, 95] },
  <>
    <PriceAlert />
    <TickBadge x={116} y={139} />
  </>,
);
