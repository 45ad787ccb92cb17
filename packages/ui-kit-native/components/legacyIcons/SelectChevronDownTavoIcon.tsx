import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const SelectChevronDownTavoIcon = Icon({
  viewBoxSize: 16,
  IconContentComponent: ({ color }) => (
    <Path
      d="M1 4.69l6.3 6.5a1 1 0 0 0 1.4 0l6.3-6.5"
      stroke={color}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
});
