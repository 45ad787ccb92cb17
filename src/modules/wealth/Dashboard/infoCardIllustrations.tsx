import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { bitcoin, ether, euro } from '@kit/Icons/paths';
import { outline, palette } from '@kit/illustrations/pieces/palette';
import { CardDrawing, Sign } from '../components/CardDrawing';

const Safe = ({ color, door, children }: { color: string; door: string; children: ReactNode }) => (
  <CardDrawing>
    <Path d="M24 100v10M90 100v10" {...outline} />
    <Rect x={10} y={16} width={94} height={84} rx={14} fill={color} {...outline} />
    <Circle cx={57} cy={58} r={29} fill={door} {...outline} />
    <Path d="M104 40h6M104 76h6" {...outline} />
    {children}
  </CardDrawing>
);

export const CustodialInfoCardIllustration = () => (
  <CardDrawing>
    <Path d="M8 46 56 14l48 32z" fill={palette.leaf} {...outline} />
    <Path d="M18 46h12v44H18zM50 46h12v44H50zM82 46h12v44H82z" fill={palette.paper} {...outline} />
    <Path d="M8 90h96v14H8z" fill={palette.leaf} {...outline} />
    <Circle cx={88} cy={82} r={24} fill={palette.mandarin} {...outline} />
    <Sign x={88} y={82}>
      {euro}
    </Sign>
  </CardDrawing>
);

export const BtcVaultInfoCardIllustration = () => (
  <Safe color={palette.mandarin} door={palette.paleMandarin}>
    <Sign x={57} y={58}>
      {bitcoin}
    </Sign>
  </Safe>
);

export const EthVaultInfoCardIllustration = () => (
  <Safe color={palette.leaf} door={palette.paleLeaf}>
    <Sign x={57} y={58}>
      {ether}
    </Sign>
  </Safe>
);

/** Three shares of one key. */
export const MpcVaultInfoCardIllustration = () => (
  <Safe color={palette.seagrass} door={palette.mint}>
    <Path d="M57 42 42 69h30z" {...outline} />
    {[
      [57, 42],
      [42, 69],
      [72, 69],
    ].map(([x, y]) => (
      <Circle key={`${x}`} cx={x} cy={y} r={7} fill={palette.mandarin} {...outline} />
    ))}
  </Safe>
);
