import { Ellipse, Path } from 'react-native-svg';
import { blue, navy, white } from './pieces/blues';
import { scene } from './scene';

export const FancyZeroFeesIcon = scene(
  { id: 'zero-fees', disc: [96, 96] },
  <>
    <Path fill={white} stroke={navy} d="M122.4 46H107.4A37 50 0 0 0 107.4 145.5H122.4" />
    <Ellipse cx={122.4} cy={95.7} rx={37.2} ry={49.7} fill={white} stroke={navy} />
    <Ellipse cx={122.4} cy={95.6} rx={29} ry={39} fill={blue} />
    <Path
      stroke={navy}
      d="M128 57.3A29 39 0 0 0 96.5 113M137.5 62A29 39 0 0 1 144 69.5M149.5 82A29 39 0 0 1 115 133.5M108 129.5A29 39 0 0 1 102 123.5M130.6 78L111.9 114.5M75 59.3H92M60.5 71.3H88M74 96.3H83M76 108.3H84M78 120.3H88M73 132.3H94M32.5 83.3H60.6M52.8 96.3H60.6M38 107.8H62M48.8 120.3H64.4"
    />
    <Ellipse cx={111.9} cy={86.8} rx={4.6} ry={8.9} stroke={navy} />
    <Ellipse cx={130.4} cy={105.8} rx={4.6} ry={8.9} stroke={navy} />
  </>,
);
