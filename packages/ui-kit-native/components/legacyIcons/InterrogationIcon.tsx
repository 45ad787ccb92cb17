import { Circle } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const InterrogationIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => (
    <>
      <Circle cx={15.9} cy={15.9} r={15.9} fill="#5A85D7" />
      <Lines color="#FFFFFF" width={3} d="M11.5 12.2a4.5 4.5 0 1 1 6.6 4c-1.5.8-2.2 1.7-2.2 3.3M15.9 24v.1" />
    </>
  ),
});
