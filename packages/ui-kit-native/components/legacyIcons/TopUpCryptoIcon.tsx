import { Path } from 'react-native-svg';
import { bitcoinSign } from '../illustrations/pieces/moneySigns';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TopUpCryptoIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={1.1} d="M8.7 8.5A7 7 0 1 1 15.6 16.6M5.1 9.4A7 7 0 1 1 2 13.1" />
      <Path fill={color} d="M15.7 5.8L18 9.4l-2.3 1.6-2.3-1.6zM18 10.3l-2.2 2.9-1-1.3 1-.1z" />
      <Lines color={color} width={4} d={bitcoinSign} transform="translate(8.6 15.4) scale(0.28)" />
    </>
  ),
});
