import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const TinyCheckboxIcon = Icon({
  viewBoxSize: 12,
  IconContentComponent: ({ color }) => (
    <Path
      transform="translate(1.385 2.923) scale(.769)"
      d="M9 1L3.5 6 1 3.727"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
});
