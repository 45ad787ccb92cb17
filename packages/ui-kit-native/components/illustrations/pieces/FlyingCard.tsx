import { G, Path, Rect } from 'react-native-svg';
import { brush } from './brush';

type FlyingCardProps = { wings: string; card: string; stripes: string; lines: string; chip: string };

/** Spreads upwards from the origin. */
const wing =
  brush([0, 0, 9], [8, -30, 14], [30, -56, 10], [52, -70, 4]) +
  brush([0, 0, 9], [22, -24, 13], [48, -42, 9], [66, -48, 4]) +
  brush([0, 0, 9], [26, -10, 11], [50, -20, 8], [66, -22, 4]);

/** A payment card on its way, in a frame of 233 by 181. */
export const FlyingCard = ({ wings, card, stripes, lines, chip }: FlyingCardProps) => (
  <>
    <Path fill={wings} d={wing} transform="translate(106 76) rotate(-26) scale(.8)" />
    <G transform="translate(86 104) rotate(-14)">
      <Rect x={-68} y={-43} width={136} height={86} rx={10} fill={card} />
      <Path fill={stripes} d="M-68-26H68V-10H-68zM-54 22H-14V28H-54z" />
      <Rect x={33} y={10} width={23} height={18} rx={4} fill={chip} />
    </G>
    <Path fill={wings} d={wing} transform="translate(150 92) scale(1.05)" />
    <Path
      stroke={lines}
      strokeWidth={3}
      d="M163 73Q171 55 188 43M169 80Q183 67 202 60M116 56Q117 42 125 30M36 170Q74 174 108 161"
    />
  </>
);
