import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const UniHatControlIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={1.5} d="M16 5.7l14 5.8-14 5.7-14-5.7zM7.5 14v7.5l8.5 5.7 8.5-5.7V14M2.4 12v7.2" />
      <Path fill={color} d="M1 20.8a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0 -2.8 0" />
    </>
  ),
});
