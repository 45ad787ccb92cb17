import { Ellipse, G, Path } from 'react-native-svg';
import { navy, night, white } from './pieces/blues';
import { circle } from './pieces/shapes';
import { mirrored } from './pieces/tikoFeatures';
import { TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

const eye = (
  <>
    <Ellipse cx={71.8} cy={98} rx={8.8} ry={9.2} fill={navy} />
    <Ellipse cx={72.3} cy={98.8} rx={6.4} ry={6.9} fill={night} />
    <Path
      fill={white}
      d={`M66.8 101.6C69 104.6 74.5 105 77.3 101.8C76.5 105.6 68.2 106.2 66.8 101.6z${circle(68.7, 94.2, 2.7)}${circle(75.8, 96.3, 1.3)}`}
    />
  </>
);

const eyes = (
  <>
    {eye}
    <G transform={mirrored}>{eye}</G>
    <Path fill="#CFD4DC" d="M64.5 108C66 110.5 67.5 112 67.5 114a3 3 0 0 1-6 0C61.5 112 63 110.5 64.5 108z" />
  </>
);

export const FancyTikoSadIcon = scene(
  {},
  <TikoPortrait
    eyes={eyes}
    mouth={<Path stroke={navy} d="M95.5 116V124" />}
    muzzle="M83 129.5Q86 124 95.5 124T108 129.5"
  />,
);
