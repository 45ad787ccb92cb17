import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { Coin } from './pieces/Coin';
import { outline, palette } from './pieces/palette';

/** A card wrapped as a present, with a coin for each of the two friends. */
export const ReferralCardImage = () => (
  <Svg width={220} height={192} viewBox="0 0 220 192" fill="none">
    <Circle cx={110} cy={104} r={78} fill={palette.mint} />
    <Coin x={82} y={38} />
    <Coin x={138} y={30} />
    <G transform="rotate(-6 110 118)" {...outline}>
      <Rect x={34} y={74} width={152} height={94} rx={12} fill={palette.paper} />
      <Path d="M34 112H186V130H34z" fill={palette.mandarin} />
      <Path d="M101 74H119V168H101z" fill={palette.mandarin} />
      <Path
        d="M110 121C96 100 72 98 70 112C68 128 92 130 110 121zM110 121C124 100 148 98 150 112C152 128 128 130 110 121z"
        fill={palette.paleMandarin}
      />
      <Circle cx={110} cy={121} r={8} fill={palette.mandarin} />
    </G>
  </Svg>
);
