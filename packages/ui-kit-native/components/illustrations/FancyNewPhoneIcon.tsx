/*
 * Shows the shared Phone with a PlusBadge painted after it.
 */
import { PlusBadge } from './pieces/Badges';
import { Phone } from './pieces/Phone';
import { scene } from './scene';

export const FancyNewPhoneIcon = scene(
  { id: 'new-phone', disc: [96, 96] },
  <>
    <Phone x={70} y={35} />
    <PlusBadge x={70} y={118} />
  </>,
);
