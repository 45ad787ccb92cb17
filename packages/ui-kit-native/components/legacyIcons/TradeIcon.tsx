import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const TradeIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path
      d="M3 12a9 9 0 0 1 15.5-6.2L19 7M19 3v4h-4M21 12a9 9 0 0 1-15.5 6.2L4 16M4 20v-4h4"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
});
