import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const SmallActivityIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2.3} d="M9 6.8h11.2M9 12h11.2M9 17.3h11.2" />
      <Path
        fill={color}
        d="M2.3 6.8a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0M2.3 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0M2.3 17.3a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0"
      />
    </>
  ),
});
