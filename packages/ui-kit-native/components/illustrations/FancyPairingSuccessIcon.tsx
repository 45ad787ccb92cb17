/*
 * Shows the shared Phone with a TickBadge painted after it.
 */
import { TickBadge } from './pieces/Badges';
import { Phone } from './pieces/Phone';
import { scene } from './scene';

export const FancyPairingSuccessIcon = scene(
  { id: 'success-device', disc: [96, 96] },
  <>
    <Phone x={58} y={35} />
    <TickBadge x={57} y={96} />
  </>,
);
