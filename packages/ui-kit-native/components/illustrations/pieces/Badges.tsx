import { Circle, G, Path } from 'react-native-svg';
import { green, red, white } from './blues';
import { plus } from './shapes';

type Place = { x: number; y: number; isHollow?: boolean };
type BadgeProps = Place & { color: string; sign: string };

/** A white disc of radius 20 with a coloured rim and a sign drawn around its centre. */
const Badge = ({ x, y, isHollow, color, sign }: BadgeProps) => (
  <G transform={`translate(${x} ${y})`} stroke={color}>
    <Circle r={20} fill={isHollow ? 'none' : white} />
    <Path d={sign} />
  </G>
);

export const TickBadge = (place: Place) => <Badge {...place} color={green} sign="M-9 2L-3.3 8L10-7" />;
export const CrossBadge = (place: Place) => <Badge {...place} color={red} sign={plus(0, 0, 10, 45)} />;
export const PlusBadge = (place: Place) => <Badge {...place} color={green} sign={plus(0, 0, 9)} />;
