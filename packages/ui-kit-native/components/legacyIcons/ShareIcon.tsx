import { Platform } from 'react-native';
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

const bars = Platform.OS === 'ios' ? 'M8.6 10.2l6.8-3.4M8.6 13.8l6.8 3.4' : 'M9.5 9.8l5-2.5M9.5 14.2l5 2.5';

export const ShareIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Path stroke={color} strokeWidth={2} d={bars} />
      <Path
        fill={color}
        d="M16 5a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M2 12a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M16 19a3 3 0 1 0 6 0a3 3 0 1 0 -6 0"
      />
    </>
  ),
});
