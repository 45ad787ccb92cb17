/*
 * Draws a folded map with a cross and a dotted route.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionTourismIcon = Icon({
  viewBoxSize: 48,
  // Dashes of length 0 with round ends show as dots. The wide last line marks the route's start
  // and its bend at (24, 15).
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={2}
        d="M3 9l14-5 14 5 14-5v35l-14 5-14-5-14 5zM17 4v35M31 9v35M35.5 18.5l5 5M40.5 18.5l-5 5"
      />
      <Path
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeDasharray="0 3.7"
        d="M10 31c6-1 7-15 14-16 5 0 4 7 9.5 7"
      />
      <Lines color={color} width={4} d="M10 31v.1M24 15v.1" />
    </>
  ),
});
