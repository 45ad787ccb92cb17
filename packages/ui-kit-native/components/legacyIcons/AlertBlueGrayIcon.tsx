import { Circle, Rect } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const AlertBlueGrayIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: () => (
    <>
      <Circle cx={10.5} cy={10.5} r={10.5} fill="#869AB5" />
      <Rect x={9} y={4.5} width={3} height={7} rx={1.5} fill="#FFFFFF" />
      <Circle cx={10.5} cy={14} r={1.5} fill="#FFFFFF" />
    </>
  ),
});
