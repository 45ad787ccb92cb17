import { Circle } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const PriceAlertsSmallIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => (
    <>
      <Lines
        color="#5A85D7"
        d="M17.8 4.3a1.8 1.8 0 1 1-3.6 0a1.8 1.8 0 1 1 3.6 0M24.5 19.5v-5a8.5 8.5 0 0 0-17 0v6L4.3 25.5h16.2M12.8 28.2a3.4 3.4 0 0 0 6.4 0"
      />
      <Circle cx={26} cy={26} r={3} fill="#1ABC9C" />
    </>
  ),
});
