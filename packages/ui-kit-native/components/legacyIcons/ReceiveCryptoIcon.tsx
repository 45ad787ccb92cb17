import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const ReceiveCryptoIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path
      fillRule="evenodd"
      d="M3.3 2h6.4a1.3 1.3 0 0 1 1.3 1.3v6.4a1.3 1.3 0 0 1-1.3 1.3h-6.4a1.3 1.3 0 0 1-1.3-1.3v-6.4a1.3 1.3 0 0 1 1.3-1.3zm.3 1.6v5.8h5.8v-5.8zm1.8 1.8h2.2v2.2h-2.2zM14.3 2h6.4a1.3 1.3 0 0 1 1.3 1.3v6.4a1.3 1.3 0 0 1-1.3 1.3h-6.4a1.3 1.3 0 0 1-1.3-1.3v-6.4a1.3 1.3 0 0 1 1.3-1.3zm.3 1.6v5.8h5.8v-5.8zm1.8 1.8h2.2v2.2h-2.2zM3.3 13h6.4a1.3 1.3 0 0 1 1.3 1.3v6.4a1.3 1.3 0 0 1-1.3 1.3h-6.4a1.3 1.3 0 0 1-1.3-1.3v-6.4a1.3 1.3 0 0 1 1.3-1.3zm.3 1.6v5.8h5.8v-5.8zm1.8 1.8h2.2v2.2h-2.2zM13 13h3.6v1.8h1.8V13H22v3.6h-1.8v1.8h-3.6v-1.8h-1.8V22H13zM16.6 20.2h1.8V22h-1.8zM20.2 20.2H22V22h-1.8z"
      fill={color}
    />
  ),
});
