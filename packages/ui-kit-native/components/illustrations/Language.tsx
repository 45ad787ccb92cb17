import { Path } from 'react-native-svg';
import { picture } from './picture';
import { Lettering } from './pieces/Lettering';
import { paint } from './pieces/paint';

export const Language = picture(
  [150, 150],
  <>
    <Path stroke={paint.pink} strokeWidth={15} d="M14 84L56 26L46 104L108 36L92 122L138 66" />
    <Path fill={paint.night} d="M20 24H84Q94 24 94 34V58Q94 68 84 68H40L26 80V68H20Q10 68 10 58V34Q10 24 20 24z" />
    <Lettering text="Hallo" x={19} y={56} capitals={20} color="white" />
    <Path
      fill={paint.lilac}
      d="M66 74H130Q140 74 140 84V108Q140 118 130 118H126V132L110 118H66Q56 118 56 108V84Q56 74 66 74z"
    />
    <Lettering text="Hello" x={65} y={106} capitals={20} />
  </>,
  () => ['100%', 200],
);
