import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const QRIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path
      stroke={color}
      d="M0 0h10.8v10.8h-10.8zM2.2 2.2h6.4v6.4h-6.4zM4.3 4.3h2.2v2.2h-2.2zM13.2 0h10.8v10.8h-10.8zM15.4 2.2h6.4v6.4h-6.4zM17.5 4.3h2.2v2.2h-2.2zM0 13.2h10.8v10.8h-10.8zM2.2 15.4h6.4v6.4h-6.4zM4.3 17.5h2.2v2.2h-2.2zM13.2 13.2h4.3v2.2h2.2v-2.2H24v6.5h-4.3v-2.2h-2.2v2.2h-4.3zM13.2 21.8h2.2V24h-2.2zM19.7 21.8h2.2V24h-2.2z"
    />
  ),
});
