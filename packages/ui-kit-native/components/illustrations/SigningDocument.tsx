import { G, Path } from 'react-native-svg';
import { picture } from './picture';
import { HoldingHand } from './pieces/HoldingHand';
import { paint } from './pieces/paint';
import { WritingHand } from './pieces/WritingHand';

const grey = '#8D8D8B';

export const SigningDocument = picture(
  [327, 325.697],
  <>
    <Path stroke={paint.leaf} strokeWidth={26} d="M50 112L160 30L120 92L270 26L214 92L300 66" />
    <Path fill={paint.ink} d="M104 64L246 50L262 262L120 276z" />
    <Path fill={paint.mist} d="M88 66L230 58L240 270L98 278z" />
    <Path
      stroke={paint.ink}
      strokeWidth={5}
      d="M112 90L176 86.5M113 110L208 105M114 130L209 125M150 148L210 145M130 246L222 241"
    />
    <G transform="translate(-22 14)">
      <HoldingHand skin={grey} nail={paint.stone} />
      <Path fill={paint.ink} d="M62 252L112 264Q110 288 102 306L48 298Q58 276 62 252z" />
    </G>
    <G transform="translate(52 42) scale(.85)">
      <WritingHand skin={grey} nails={paint.stone} pen={paint.leaf} />
      <Path fill={paint.ink} d="M266 114Q294 112 318 102L322 176Q304 178 284 184z" />
    </G>
  </>,
);
