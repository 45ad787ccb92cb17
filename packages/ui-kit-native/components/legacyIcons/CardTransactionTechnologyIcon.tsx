/*
 * Draws an atom with a filled core.
 */
import { Circle } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionTechnologyIcon = Icon({
  viewBoxSize: 48,
  // An ellipse looks the same after half a turn, so four turns in steps of 45 degrees spread the
  // orbits evenly.
  IconContentComponent: ({ color }) => (
    <>
      {[0, 45, 90, 135].map((turn) => (
        <Lines
          key={turn}
          color={color}
          width={2}
          d="M3 24a21 7 0 1 0 42 0a21 7 0 1 0-42 0"
          transform={`rotate(${turn} 24 24)`}
        />
      ))}
      <Circle cx={24} cy={24} r={2.5} fill={color} />
    </>
  ),
});
