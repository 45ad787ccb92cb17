import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const UpdateIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2} d="M18.5 14.6A7 7 0 1 1 17 7.1" />
      <Path fill={color} stroke={color} strokeWidth={2} strokeLinejoin="round" d="M19 6.4V10h-3.6z" />
    </>
  ),
});
