import { Path } from 'react-native-svg';
import { picture } from './picture';
import { Lettering } from './pieces/Lettering';
import { paint } from './pieces/paint';

export const Language = picture(
  [150, 150],
  <>
    <Path stroke={paint.pink} strokeWidth={18} d="M16 92L58 18L40 124L108 26L92 134L136 36" />
    <Path fill={paint.night} d="M18 20H72Q82 20 82 30V54Q82 64 72 64H18Q8 64 8 54V30Q8 20 18 20z" />
    <Lettering text="Hallo" x={16} y={47} capitals={17} color={paint.pink} />
    <Path
      fill={paint.lilac}
      d="M54 54H132Q144 54 144 66V102Q144 114 132 114H128V130L110 114H54Q42 114 42 102V66Q42 54 54 54z"
    />
    <Lettering text="Hello" x={53} y={96} capitals={24} />
  </>,
  () => ['100%', 200],
);
