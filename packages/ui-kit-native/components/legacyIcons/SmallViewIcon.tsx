import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const SmallViewIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={1.7}
        d="M1.5 11.6C4.5 7.2 8 5 12 5s7.5 2.2 10.5 6.6C19.5 16 16 18.2 12 18.2S4.5 16 1.5 11.6zM7.4 11.6a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0 -9.2 0"
      />
      <Path fill={color} d="M10.1 11.6a1.9 1.9 0 1 0 3.8 0a1.9 1.9 0 1 0 -3.8 0" />
    </>
  ),
});
