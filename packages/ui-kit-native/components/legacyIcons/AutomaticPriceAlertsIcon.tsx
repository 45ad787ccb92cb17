/*
 * Draws a bell with a gear at its lower right, in a fixed blue that ignores the color prop.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

/**
 * The bell line stays open at the lower right, where the gear around (23, 23) sits.
 */
export const AutomaticPriceAlertsIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => (
    <Lines
      color="#5A85D7"
      width={1.5}
      d="M15 4a1.7 1.7 0 1 1-3.4 0a1.7 1.7 0 1 1 3.4 0M20.3 13.5v-.8a7 7 0 0 0-14 0v5.8L3.3 22.8h10.5M9.7 25.5a3.6 3.6 0 0 0 4.3 2.6M21.8 18.6L22 16.5L24 16.5L24.2 18.6L26.3 19.7L28.1 18.8L29.2 20.6L27.4 21.8L27.4 24.2L29.2 25.4L28.1 27.2L26.3 26.3L24.2 27.4L24 29.5L22 29.5L21.8 27.4L19.7 26.3L17.9 27.2L16.8 25.4L18.6 24.2L18.6 21.8L16.8 20.6L17.9 18.8L19.7 19.7zM24.6 23a1.6 1.6 0 1 1-3.2 0a1.6 1.6 0 1 1 3.2 0"
    />
  ),
});
