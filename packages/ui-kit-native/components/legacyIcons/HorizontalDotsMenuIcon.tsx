/*
 * Draws three dots in a row, each 8 wide with gaps of 4, filling the full width of 32.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const HorizontalDotsMenuIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Path
      fill={color}
      d="M8 16a4 4 0 1 1-8 0a4 4 0 1 1 8 0M20 16a4 4 0 1 1-8 0a4 4 0 1 1 8 0M32 16a4 4 0 1 1-8 0a4 4 0 1 1 8 0"
    />
  ),
});
