import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const WalletRevealIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Path stroke={color} strokeWidth={3} strokeOpacity={0.7} strokeLinecap="round" d="M19.5 6l-10 10.4L19.5 26" />
  ),
});
