import { Circle, G, Path, Rect } from 'react-native-svg';
import { ShiningBell } from './Bell';
import { blue, navy, palestBlue, white } from './blues';
import { star } from './shapes';

const AlertCard = ({ at }: { at: string }) => (
  <G transform={at}>
    <Rect width={139} height={33} rx={8} fill={white} stroke={navy} />
    <Path fill={navy} d="M10 9H25V24H10z" />
    <Path fill={blue} d="M31 9H130V15H31zM31 18H79V24H31z" />
  </G>
);

/** Two notifications behind a bell. */
export const PriceAlert = () => (
  <>
    <Path fill={blue} stroke={navy} d={star(137.4, 114.8, 8.8) + star(58.4, 162.8, 8.8, -7)} />
    <Circle cx={35.6} cy={109.6} r={4.6} fill={palestBlue} stroke={navy} />
    <AlertCard at="translate(31 41)" />
    <AlertCard at="translate(22 62)" />
    <ShiningBell at="translate(87.5 111.5)" />
  </>
);
