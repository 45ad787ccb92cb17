import { G, Path, Rect } from 'react-native-svg';
import { picture } from './picture';
import { HoldingHand } from './pieces/HoldingHand';
import { paint } from './pieces/paint';

export const KeepAtHand = picture(
  [233, 233],
  <G transform="translate(-42 -48)">
    <Path stroke={paint.mint} strokeWidth={20} d="M136 196L206 68L184 214L262 76L240 208" />
    <HoldingHand skin={paint.coral} nail={paint.ink}>
      <G transform="rotate(6 174 148)">
        <Rect x={108} y={84} width={146} height={94} rx={10} fill={paint.leaf} />
        <Path fill={paint.forest} d="M108 102H254V119H108z" />
        <Rect x={214} y={138} width={25} height={20} rx={4} fill={paint.light} />
      </G>
    </HoldingHand>
  </G>,
);
