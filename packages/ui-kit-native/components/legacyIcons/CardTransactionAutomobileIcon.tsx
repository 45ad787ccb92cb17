/*
 * Draws a steering wheel inside a gear with eight teeth, all centred on (24, 24).
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

/**
 * The three spokes run from the hub to the ring: the lower one goes from y 27 (24 + 3) to 35 (24 +
 * 11).
 */
export const CardTransactionAutomobileIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M20.7 6.8L21.4 3.2L26.6 3.2L27.3 6.8L33.8 9.5L36.9 7.5L40.5 11.1L38.5 14.2L41.2 20.7L44.8 21.4L44.8 26.6L41.2 27.3L38.5 33.8L40.5 36.9L36.9 40.5L33.8 38.5L27.3 41.2L26.6 44.8L21.4 44.8L20.7 41.2L14.2 38.5L11.1 40.5L7.5 36.9L9.5 33.8L6.8 27.3L3.2 26.6L3.2 21.4L6.8 20.7L9.5 14.2L7.5 11.1L11.1 7.5L14.2 9.5zM13 24a11 11 0 1 0 22 0a11 11 0 1 0 -22 0M21 24a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M21.4 22.5L14.5 18.5M26.6 22.5L33.5 18.5M24 27L24 35"
    />
  ),
});
