import Svg, { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg';
import { Inter } from '../fonts/fonts';
import { outline, palette } from './pieces/palette';
import { TikoHead } from './pieces/TikoHead';

const paw = (
  <Path d="M-13 12V-2A13 11 0 0 1 13 -2V12A6 6 0 0 1 4.5 13A6 6 0 0 1 -4.5 13A6 6 0 0 1 -13 12zM-4.5 13V7M4.5 13V7" />
);

/** The mascot shows a card that is ready to pay with. */
export const VisaCardActivationImage = () => (
  <Svg width={220} height={192} viewBox="0 0 220 192" fill="none">
    <Ellipse cx={110} cy={180} rx={88} ry={9} fill={palette.mint} />
    <G transform="translate(14.5 -38)">
      <TikoHead isHappy />
    </G>
    <G {...outline}>
      <Rect x={38} y={92} width={144} height={84} rx={12} fill={palette.leaf} />
      <Rect x={54} y={118} width={24} height={18} rx={4} fill={palette.paleMandarin} />
      <Path d="M90 120C93 124 93 130 90 134M98 116C103 123 103 131 98 138" />
      <Path d="M54 158H92" />
      <G fill={palette.paper}>
        <G transform="translate(66 93)">{paw}</G>
        <G transform="translate(142 93)">{paw}</G>
      </G>
      <Circle cx={182} cy={98} r={19} fill={palette.mandarin} />
      <Path d="M173 98L180 105L191 91" />
    </G>
    <Text x={168} y={162} textAnchor="end" fontFamily={Inter.black} fontSize={20} fill={palette.paper}>
      VISA
    </Text>
  </Svg>
);
