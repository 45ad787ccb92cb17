import { Ellipse, Path } from 'react-native-svg';
import { vaultPicture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const blade =
  'M160 39L174.3 29.8L183.5 41V50.5A4.8 4.8 0 0 0 176 55A4.8 4.8 0 0 0 183.5 59.5Q187 67 183.5 74.5A4.5 4.5 0 0 0 176 78A4.5 4.5 0 0 0 183.5 81.5Q186 89 183.5 96.5A4.5 4.5 0 0 0 176 100A4.5 4.5 0 0 0 183.5 103.5L182.3 115C183 126 191 124 192 133H145.6C147 124 158 126 158.3 115z';
const bow = 'M135 133H197Q211 133 211 147V180L191 199.5H139L121.2 180.5V147Q121.2 133 135 133z';

export const KeyImage = vaultPicture(
  <>
    <Ellipse cx={163} cy={284.5} rx={46.5} ry={14.5} fill="#C4F3A5" />
    <Path stroke={paint.ink} strokeWidth={4.8} d="M157 114L158 40L173 30" />
    <Path fill={paint.moss} d={blade + bow} />
    <Path stroke={paint.lime} strokeWidth={5} d="M176 136L143 157L193 137L147 170L206 148L163 176" />
    <Path
      stroke={paint.moss}
      strokeWidth={4.8}
      d="M143.5 198L141 236M188 198V221M163.5 198V224L162 250L146 269L144.7 288M163.5 224L189.5 246V273"
    />
    <Path
      fill={paint.moss}
      d={brush([141, 238.3, 4.8]) + brush([187.6, 222.9, 4.8]) + brush([144.7, 290, 4.8]) + brush([189.4, 275, 4.8])}
    />
  </>,
);
