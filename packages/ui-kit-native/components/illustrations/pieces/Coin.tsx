import { Circle, G, Path } from 'react-native-svg';
import { outline, palette } from './palette';

/** A euro coin around the given centre, 44 wide. */
export const Coin = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`} fill="none">
    <Circle r={20} fill={palette.mandarin} {...outline} />
    <Path d="M7.5 -6.500A9 9 0 1 0 7.5 6.500M-12 -2.500H1M-12 2.500H0" {...outline} strokeWidth={3} />
  </G>
);
