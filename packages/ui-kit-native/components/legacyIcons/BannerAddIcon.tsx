/*
 * Draws a plus sign from two lines that cross at the centre, (16, 16).
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const BannerAddIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Path d="M3 16H29M16 3V29" stroke={color} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
  ),
});
