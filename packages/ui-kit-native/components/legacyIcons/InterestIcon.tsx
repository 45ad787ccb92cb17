/*
 * Draws a percent sign in strokes. The slash has round ends and is a little thicker, 2.3 against 2
 * for the rings.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const InterestIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2.3} d="M9.5 22.5l13-13" />
      <Path stroke={color} strokeWidth={2} d="M15 12a3 3 0 1 1-6 0a3 3 0 1 1 6 0M23 20a3 3 0 1 1-6 0a3 3 0 1 1 6 0" />
    </>
  ),
});
