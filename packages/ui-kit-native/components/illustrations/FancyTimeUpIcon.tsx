import { Circle, G, Path } from 'react-native-svg';
import { blue, cyan, navy, white } from './pieces/blues';
import { arc } from './pieces/shapes';
import { scene } from './scene';

const bell = 'M-14-49A14 13 0 0 1 14-49z';
const ringing = [50, 56].map((radius) => arc(0, 0, radius, 78, 100) + arc(0, 0, radius, 260, 282));
const ringingBells = [68, 74].map((radius) => arc(0, 0, radius, 28, 42) + arc(0, 0, radius, 318, 332));

export const FancyTimeUpIcon = scene(
  { id: 'time-up', disc: [96, 96] },
  <>
    <G transform="translate(104 101) rotate(-11)">
      <Circle r={45.7} fill={blue} fillOpacity={0.56} />
      <Path stroke={blue} strokeOpacity={0.56} strokeWidth={6.6} d="M29 40L34 47" />
    </G>
    <G transform="translate(93 106) rotate(-11)" stroke={navy}>
      <Path strokeWidth={5} d="M-27 36L-34 46M27 36L34 46M0-44V-52" />
      <Path strokeWidth={6} d="M-4-54H4" />
      <Path fill={navy} strokeWidth={1.3} d={bell} transform="rotate(-33)" />
      <Path fill={navy} strokeWidth={1.3} d={bell} transform="rotate(33)" />
      <Circle r={42.4} fill={white} strokeWidth={5} />
      <Path d="M0-29V0L17 10" />
      <Circle r={4} fill={cyan} stroke="none" />
      <Path strokeWidth={2.6} d={[...ringing, ...ringingBells].join('')} />
    </G>
  </>,
);
