/*
 * Draws a phone with a code field across it, holding four cyan dots and a blue end cell.
 */
import { Path, Rect } from 'react-native-svg';
import { blue, cyan, navy, white } from './pieces/blues';
import { Phone } from './pieces/Phone';
import { circle } from './pieces/shapes';
import { scene } from './scene';

/**
 * The field's rectangle appears twice: filled first, then stroked last, so the blue cell cannot
 * paint over the border.
 */
export const FancyTanIcon = scene(
  { id: 'TAN', disc: [96, 96] },
  <>
    <Phone x={70} y={35} />
    <Rect x={21.5} y={103.5} width={94.5} height={19.7} rx={2.5} fill={white} />
    <Path
      fill={cyan}
      d={circle(34.1, 113.1, 4.1) + circle(48.1, 113.1, 4.1) + circle(63.1, 113.1, 4.1) + circle(78.1, 113.1, 4.1)}
    />
    <Path fill={blue} d="M93 104H115V122.5H93z" />
    <Path stroke={navy} strokeWidth={3} d="M93.5 104V122.5" />
    <Rect x={21.5} y={103.5} width={94.5} height={19.7} rx={2.5} stroke={navy} strokeWidth={3} />
  </>,
);
