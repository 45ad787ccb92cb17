import { Path } from 'react-native-svg';
import { picture } from './picture';
import { paint } from './pieces/paint';

export const Language = picture(
  [150, 150],
  <>
    <Path stroke={paint.pink} strokeWidth={15} d="M14 84L56 26L46 104L108 36L92 122L138 66" />
    <Path fill={paint.night} d="M20 24H84Q94 24 94 34V58Q94 68 84 68H40L26 80V68H20Q10 68 10 58V34Q10 24 20 24z" />
    <Path
      stroke="white"
      strokeWidth={3.4}
      d="M23 37V55M23 46H33M33 37V55M50 44V55M50 49.5a5 5.5 0 1 0-10 0a5 5.5 0 1 0 10 0M57 36V55M64 36V55M70 49.5a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0"
    />
    <Path
      fill={paint.lilac}
      d="M66 74H130Q140 74 140 84V108Q140 118 130 118H126V132L110 118H66Q56 118 56 108V84Q56 74 66 74z"
    />
    <Path
      stroke={paint.night}
      strokeWidth={3.4}
      d="M68 87V105M68 96H78M78 87V105M85 99.5H95.5A5.3 5.5 0 1 0 93.5 103.8M102 86V105M109 86V105M115 99.5a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0"
    />
  </>,
  () => ['100%', 200],
);
