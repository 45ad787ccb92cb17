/*
 * Draws three menu bars. The shape is picked once at load: 3 thick on iOS, 2 on other platforms.
 */
import { Platform } from 'react-native';
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

const shape =
  Platform.OS === 'ios' ? 'M2 4.5h20v3H2zM2 10.5h20v3H2zM2 16.5h20v3H2z' : 'M3 6h18v2H3zM3 11h18v2H3zM3 16h18v2H3z';

export const ControlIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Path d={shape} fill={color} />,
});
