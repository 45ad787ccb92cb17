/*
 * Draws a pencil over a rounded box. The box outline stays open at the upper right, where the
 * pencil lies.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const EditIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1.2}
      d="M12.6 5.7H7.8A2.8 2.8 0 0 0 5 8.5v8.4a2.8 2.8 0 0 0 2.8 2.8h8.4a2.8 2.8 0 0 0 2.8-2.8v-4.8M10.9 14v-2.7l7.5-7.5 2.7 2.7-7.5 7.5zM16.6 5.6l2.7 2.7"
    />
  ),
});
