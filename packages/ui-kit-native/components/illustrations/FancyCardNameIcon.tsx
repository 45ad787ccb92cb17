import { Path, Rect } from 'react-native-svg';
import { blue, mist, navy } from './pieces/blues';
import { scene } from './scene';

export const FancyCardNameIcon = scene(
  { disc: [97, 95] },
  <>
    <Rect x={27} y={52} width={140} height={86} rx={6.7} fill={navy} />
    <Path fill={mist} d="M27 67H167V83H27z" />
    <Path stroke={blue} strokeWidth={8} d="M43 122H57M69 122H101" />
  </>,
);
