/*
 * Draws a key in strokes. Ring, shaft and teeth are separate paths because each has its own width:
 * 2.5, 3 and 2.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const KeyIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Path stroke={color} strokeWidth={2.5} d="M11.5 8.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0 -6.4 0" />
      <Path stroke={color} strokeWidth={3} d="M12.1 11.1l-7 7" />
      <Path stroke={color} strokeWidth={2} d="M7.2 15.6l2.8 2.8M9.8 13l2.6 2.6" />
    </>
  ),
});
