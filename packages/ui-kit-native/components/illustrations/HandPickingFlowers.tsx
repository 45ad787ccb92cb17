import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { picture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';
import { PinchingHand } from './pieces/PinchingHand';

/** Petals around the given centre. */
const flower = (x: number, y: number, radius: number, turns: readonly number[]) =>
  turns
    .map((turn) => (turn * Math.PI) / 180)
    .map((angle) => [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius] as const)
    .map((tip) => brush([x, y, radius * 0.2], [...tip, radius * 0.42]))
    .join('');

export const HandPickingFlowers = picture(
  [327, 327],
  <>
    <Path
      stroke={paint.ink}
      strokeWidth={4}
      d="M250 92C262 180 246 250 252 316M296 216C298 250 286 284 288 316M145 198C146 240 152 280 146 316"
    />
    <Path fill={paint.ink} d={flower(250, 84, 46, [-90, -30, 30, 90, 150])} />
    <Path fill={paint.forest} d={flower(250, 84, 46, [210])} />
    <Path fill={paint.ink} d={flower(296, 206, 18, [-90, -18, 54, 126, 198])} />
    <Circle cx={296} cy={206} r={7.5} fill={paint.leaf} />
    <G transform="matrix(-1 0 0 1 327 0)">
      <Path fill={paint.stone} d="M196 238L236 252C262 262 284 266 312 268L302 320C270 314 240 304 196 296z" />
      <Ellipse cx={307} cy={294} rx={8} ry={27} transform="rotate(11 307 294)" fill={paint.ink} />
      <PinchingHand skin={paint.stone} lines={paint.ink}>
        <Path stroke={paint.ink} strokeWidth={4} d="M195 92C198 130 180 160 182 202" />
      </PinchingHand>
    </G>
    <Path fill={paint.coral} d={flower(132, 90, 30, [-90, -18, 54, 126, 198])} />
    <Circle cx={132} cy={90} r={8} stroke={paint.ink} strokeWidth={4} />
  </>,
);
