import { G, Path } from 'react-native-svg';
import { navy } from './pieces/blues';
import { tiko } from './pieces/TikoFace';
import { OpenEye, TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

const eyes = (
  <>
    <Path stroke={navy} strokeWidth={4.5} d="M66 100Q73.5 108 81 99" />
    <G transform={tiko.mirrored}>
      <OpenEye />
    </G>
  </>
);

export const FancyTikoWinkIcon = scene({ id: 'tiko/wink', isOnWhite: true }, <TikoPortrait eyes={eyes} />);
