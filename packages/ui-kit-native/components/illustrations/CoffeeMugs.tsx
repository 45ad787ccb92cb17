import { Ellipse, G, Path } from 'react-native-svg';
import { picture } from './picture';
import { paint } from './pieces/paint';

/** A steaming mug, 110 wide without its handle. */
const Mug = ({ color, place }: { color: string; place: string }) => (
  <G transform={place}>
    <Path stroke={paint.ink} strokeWidth={11} d="M4 34C-34 22-42 84 10 84" />
    <Path fill={color} d="M0 10H110L103 108Q101 124 86 124H24Q9 124 7 108z" />
    <Ellipse cx={55} cy={10} rx={55} ry={14} fill={paint.mint} />
    <Path stroke={paint.ink} strokeWidth={6} d="M52-18C34-32 72-44 56-60C46-70 54-80 62-84" />
  </G>
);

export const CoffeeMugs = picture(
  [327, 327],
  <>
    <Mug color={paint.leaf} place="translate(70 116) scale(.92)" />
    <Mug color={paint.forest} place="translate(136 134) scale(1.25)" />
  </>,
);
