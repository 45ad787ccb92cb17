import { Path, Rect } from 'react-native-svg';
import { blue, mist, navy } from './blues';
import { around, circle } from './shapes';

/** Four points towards the corners of a square, with hollow sides. */
const sparkle = (x: number, y: number, width: number, turn: number) =>
  [0, 90, 180, 270, 360]
    .map((side) => {
      const tip = around(x, y, width * 0.707, turn + side + 45);
      return side ? `Q${around(x, y, width * 0.15, turn + side)} ${tip}` : `M${tip}`;
    })
    .join('');

/** A payment card so new that it sparkles. */
export const SparklingCard = () => (
  <>
    <Rect x={37} y={59} width={119} height={74} rx={5.7} fill={navy} />
    <Path fill={mist} d={circle(139, 76, 6) + circle(133, 117.7, 6) + circle(140.7, 117.7, 6)} />
    <Path
      fill="#B9CBEE"
      stroke={blue}
      strokeWidth={3}
      d={sparkle(18, 48, 26, 16) + sparkle(45.5, 38.5, 13, 20) + sparkle(41, 61, 16, 0) + sparkle(25, 74, 10, -18)}
    />
  </>
);
