import { Circle } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const PriceAlertIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={1.5} d="M4 4v24h24M7.5 21.5l5.5-8 5 5 7-9" />
      <Circle cx={26.5} cy={8} r={2} stroke={color} strokeWidth={1.5} fill="#FFFFFF" />
    </>
  ),
});
