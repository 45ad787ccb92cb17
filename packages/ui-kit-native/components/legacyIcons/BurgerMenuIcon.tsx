/*
 * Draws three filled dots in a column, not bars. Each dot is two half arcs, as one arc cannot
 * close a circle.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const BurgerMenuIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path
      fill={color}
      d="M10 4.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0M10 12.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0M10 20.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0"
    />
  ),
});
