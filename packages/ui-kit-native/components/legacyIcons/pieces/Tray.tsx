import { Path } from 'react-native-svg';
import { Lines } from '../Lines';

type TrayProps = {
  color: string;
  /** Turns the arrow, which points up. */
  turn?: number;
};

/** An open tray, and an arrow that leaves it or comes in. */
export const Tray = ({ color, turn = 0 }: TrayProps) => (
  <>
    <Lines color={color} width={2} d="M7 19v7h18v-7" />
    <Path fill={color} stroke={color} d="M16 5l4.6 5.2h-3.1V20h-3V10.2h-3.1z" transform={`rotate(${turn} 16 12.5)`} />
  </>
);
