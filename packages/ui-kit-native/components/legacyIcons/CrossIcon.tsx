/*
 * Draws a cross as a filled outline, picked once at load. The arms are about 4 thick on iOS and 2
 * elsewhere, where the cross is also smaller.
 */
import { Platform } from 'react-native';
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

const shape =
  Platform.OS === 'ios'
    ? 'M5.41 2.59L12 9.17l6.59-6.58 2.82 2.82L14.83 12l6.58 6.59-2.82 2.82L12 14.83l-6.59 6.58-2.82-2.82L9.17 12 2.59 5.41z'
    : 'M6.41 5L12 10.59 17.59 5 19 6.41 13.41 12 19 17.59 17.59 19 12 13.41 6.41 19 5 17.59 10.59 12 5 6.41z';

export const CrossIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Path d={shape} fill={color} />,
});
