/*
 * Fans a banknote over a plain blue one of the same 109 by 52 size. Both pivot on (96.5, 96), the
 * centre of the blue Rect: 42 + 109 / 2 and 70 + 52 / 2.
 */
import { Path, Rect } from 'react-native-svg';
import { Banknote } from './pieces/Banknote';
import { navy, paleBlue } from './pieces/blues';
import { circle, plus } from './pieces/shapes';
import { scene } from './scene';

/**
 * The shape helpers return path data, so adding their results draws several marks with one Path.
 */
export const FancyEuroIcon = scene(
  { id: 'Euro', disc: [96, 96] },
  <>
    <Rect x={42} y={70} width={109} height={52} rx={2} transform="rotate(4 96.5 96)" fill="#95B0E2" stroke={navy} />
    <Banknote width={109} height={52} color={navy} at="translate(96.5 96) rotate(-8)" />
    <Path stroke={navy} d={plus(128.3, 47, 4) + plus(93, 134, 4, 34)} />
    <Path
      fill={paleBlue}
      stroke="#1B4577"
      d={circle(95.5, 50.5, 4.5) + circle(72.5, 138.5, 4.5) + circle(112.5, 57.5, 2.5)}
    />
  </>,
);
