import { G, Path } from 'react-native-svg';
import { picture } from './picture';
import { HoldingHand } from './pieces/HoldingHand';
import { paint } from './pieces/paint';
import { WritingHand } from './pieces/WritingHand';

const grey = '#8D8D8B';

export const SigningDocument = picture(
  [327, 325.697],
  <>
    <Path stroke={paint.leaf} strokeWidth={36} d="M34 120L150 24L106 96L262 22L204 100L306 66" />
    <G transform="translate(-34 -6) scale(1.08)">
      <HoldingHand skin={grey} nail={paint.stone}>
        <Path fill={paint.ink} d="M128 57L261 44L274 241L142 254z" />
        <Path fill={paint.mist} d="M100 78L218 70L228 239L109 246z" />
        <Path
          stroke={paint.ink}
          strokeWidth={5}
          d="M126 94L176 90.500M127 110L204 105M150 126L205 122.500M135 231L216 226.500"
        />
      </HoldingHand>
      <Path fill={paint.ink} d="M62 252L112 264Q110 288 102 306L48 298Q58 276 62 252z" />
    </G>
    <G transform="translate(28 8)">
      <WritingHand skin={grey} nails={paint.stone} pen={paint.leaf} />
      <Path fill={paint.ink} d="M262 114Q280 112 299 104V180Q290 184 278 186z" />
    </G>
  </>,
);
