import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const ArrowLongLeftIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Path d="M27 16H5m0 0l8-8m-8 8l8 8" stroke={color} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
  ),
});
