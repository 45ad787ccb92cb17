/*
 * Draws a filled percent sign with a thin white edge. Both ellipses of a ring run the same way, so
 * the hole depends on the even-odd rule.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const GrowthIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Path
      fill={color}
      fillRule="evenodd"
      stroke="#FFFFFF"
      strokeWidth={0.5}
      d="M7 11.5a4 4.5 0 1 0 8 0a4 4.5 0 1 0-8 0M9.3 11.5a1.7 2.6 0 1 0 3.4 0a1.7 2.6 0 1 0-3.4 0M17 20.5a4 4.5 0 1 0 8 0a4 4.5 0 1 0-8 0M19.3 20.5a1.7 2.6 0 1 0 3.4 0a1.7 2.6 0 1 0-3.4 0M19.8 7h2.8L12.2 25H9.4z"
    />
  ),
});
