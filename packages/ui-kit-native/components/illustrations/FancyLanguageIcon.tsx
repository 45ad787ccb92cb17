import { Circle, Path } from 'react-native-svg';
import { blue, coinNavy, navy, white } from './pieces/blues';
import { star } from './pieces/shapes';
import { SpeechBubble } from './pieces/SpeechBubble';
import { scene } from './scene';

const openAbove =
  'M22.9 0H40.2M58.8 0H103a8 8 0 0 1 8 8V34.3a8 8 0 0 1-8 8H27.1L15.4 56V42.3H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8H14.6';
const openBelow =
  'M72.6 42.3H103a8 8 0 0 0 8-8V8a8 8 0 0 0-8-8H8a8 8 0 0 0-8 8V34.3a8 8 0 0 0 8 8H15.4V56L27.1 42.3H41.7';

const letters = { stroke: navy, strokeWidth: 3, strokeLinecap: 'butt', strokeLinejoin: 'miter' } as const;

export const FancyLanguageIcon = scene(
  { disc: [96, 96] },
  <>
    <SpeechBubble at="translate(21 61)" lines={openAbove} />
    <Path
      {...letters}
      d="M43.5 89.3V76.2M52.5 89.3V76.2M43.5 82.7H52.5M56 89.3L61.3 77L66.6 89.3M58 85.5H64.5M71.5 76.2V87.8H78.5M82.5 76.2V87.8H89.5M95.5 82.7a6 5.2 0 1 0 12 0a6 5.2 0 1 0-12 0z"
    />
    <SpeechBubble at="matrix(-1 0 0 1 172 89)" lines={openBelow} fieldOpacity={0.3} />
    <Path
      {...letters}
      d="M85.5 117.3V104.2M94.5 117.3V104.2M85.5 110.7H94.5M108 105.7H101V115.8H108M101 110.7H107M113.5 104.2V115.8H120.5M124.5 104.2V115.8H131.5M137.5 110.7a6 5.2 0 1 0 12 0a6 5.2 0 1 0-12 0z"
    />
    <Path fill={white} stroke={coinNavy} d={star(114.5, 137, 6.9)} />
    <Circle cx={144.5} cy={75.5} r={2.5} fill={blue} stroke={coinNavy} />
  </>,
);
