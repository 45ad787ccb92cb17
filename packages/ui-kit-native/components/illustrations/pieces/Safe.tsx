import { Circle, Path, Rect } from 'react-native-svg';
import { navy, paleBlue, palestBlue, white } from './blues';
import { star } from './shapes';

const bar = (x: number, y: number) => `M${x + 2} ${y + 16}H${x + 24}L${x + 18.8} ${y + 2}H${x + 7.2}z`;

/** A safe with a pyramid of bars at its lower right corner. */
export const Safe = () => (
  <>
    <Path stroke={navy} d="M49 135V145H61V135" />
    <Rect x={38} y={48} width={90} height={90} rx={5.5} fill={palestBlue} />
    <Rect x={46} y={56} width={76} height={76} rx={4} fill={paleBlue} />
    <Path
      stroke={navy}
      strokeWidth={4.4}
      strokeLinecap="butt"
      d="M122 97V60a4 4 0 0 0-4-4H50a4 4 0 0 0-4 4V128a4 4 0 0 0 4 4H87M129 97V54a6 6 0 0 0-6-6H43a6 6 0 0 0-6 6V133a6 6 0 0 0 6 6H84"
    />
    <Path stroke={navy} strokeWidth={10} d="M46 69V76M46 107V114" />
    <Path stroke={paleBlue} strokeWidth={1.2} d="M46 69V76M46 107V114" />
    <Circle cx={83} cy={93} r={10.8} fill={palestBlue} stroke={navy} strokeWidth={4.4} />
    <Path fill={navy} d={star(83, 93, 6.4, 0, 5.5, 17)} />
    <Circle cx={83} cy={93} r={2} fill={white} />
    <Path stroke={navy} d="M106 145H118" />
    <Path
      fill="#FFFFFE"
      stroke={navy}
      strokeWidth={3.6}
      d={bar(87, 127) + bar(114, 127) + bar(139, 127) + bar(100, 113) + bar(127, 113) + bar(114, 99)}
    />
  </>
);
