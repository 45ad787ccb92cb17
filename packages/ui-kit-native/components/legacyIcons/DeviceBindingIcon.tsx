/*
 * Draws a phone with a notch and two opposite arrows on its screen, in a fixed blue that ignores
 * the color prop.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const DeviceBindingIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => (
    <Lines
      color="#5A85D7"
      d="M9.5 1.8h13A2.5 2.5 0 0 1 25 4.3v23.4a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 7 27.7V4.3a2.5 2.5 0 0 1 2.5-2.5zM12.5 1.8a2 2 0 0 0 2 2h3a2 2 0 0 0 2-2M20.5 13h-9M14 10.5L11.5 13l2.5 2.5M11.5 19h9M18 16.5l2.5 2.5-2.5 2.5"
    />
  ),
});
