import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const AboutIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2} d="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M11.3 11.3H12v5.2h.7" />
      <Path fill={color} d="M10.9 7.9a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0" />
    </>
  ),
});
