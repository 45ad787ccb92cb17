import { Ellipse, G, Path } from 'react-native-svg';
import { vaultPicture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const thumb = brush([152.5, 172, 9], [151, 194, 10.5], [152, 224, 17]);
const foldedFingers =
  brush([111, 214.5, 9.5], [150, 216, 12]) +
  brush([113, 231, 8.8], [150, 232, 12]) +
  brush([121, 246, 8], [152, 246, 12]);
const wrist = 'M140 205H160Q176 206 176 226C174 250 175 268 176 288L143 284C143 270 139 258 132 250z';

const Row = ({ y }: { y: number }) => (
  <G transform={`translate(0 ${y})`}>
    <Path fill={paint.mint} d="M90 0H117V21H90z" />
    <Path fill={paint.ink} d="M129 7H183V14H129z" />
    <Path stroke={paint.forest} strokeWidth={4.5} d="M99 9L105 16L121 1" />
  </G>
);

export const CheckListImage = vaultPicture(
  <>
    <Path stroke={paint.mint} strokeWidth={30} d="M56 168L186 100L92 212L274 100L186 212L262 168" />
    <Path fill={paint.ink} d="M84 58H196Q204 58 204 66V199Q204 207 196 207H84Q76 207 76 199V66Q76 58 84 58z" />
    <Path fill="#EBEAE6" d="M82 66H198V195H82z" />
    <Path
      fill="#2A3D27"
      d="M104 70V60Q104 54 110 54H126C126 42 132 36 140 36S154 42 154 54H170Q176 54 176 60V70zM140 43a5 5 0 1 0 0 10a5 5 0 1 0 0-10z"
    />
    <Row y={86} />
    <Row y={119} />
    <Row y={152} />
    <Path fill={paint.forest} d={thumb + foldedFingers + wrist} />
    <Path fill={paint.mint} d={brush([152.5, 167, 6], [152, 172, 6])} />
    <Ellipse cx={159} cy={286.5} rx={18} ry={5} transform="rotate(6 159 286.5)" fill={paint.ink} />
    <Path
      stroke={paint.ink}
      strokeWidth={3}
      d="M147 192Q151 194 156 191M169 218Q168 240 170 266M113 223.5L136 224.5M117 239.5L137 239.5"
    />
  </>,
);
