import { G, Path } from 'react-native-svg';
import { navy, night, white } from './pieces/blues';
import { TikoGlasses } from './pieces/TikoGlasses';
import { TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

const openMouth = (
  <>
    <Path fill="#8BA9E3" d="M84 130.5L95.5 125L107 130.5Q104 136 95.5 136T84 130.5z" />
    <Path stroke={navy} d="M95.5 116V123M84 130.5Q86.5 136 95.5 136T108 130.5" />
  </>
);

export const FancyTikoSmartyIcon = scene(
  { id: 'tiko/smarty', isOnWhite: true },
  <>
    <TikoPortrait mouth={openMouth} />
    <Path stroke={white} strokeWidth={3.7} d="M55 49L95.5 65L136 49" />
    <G fill={night} stroke={night} strokeWidth={3.7}>
      <Path strokeWidth={1.8} d="M95.5 29L138.5 45.6L95.5 62.3L52.5 45.6z" />
      <Path d="M70 59L95.5 69L121 59V71Q95.5 79 70 71z" />
      <Path d="M59 59L56.5 65H62.5z" />
    </G>
    <Path stroke={night} strokeWidth={2.8} d="M59 47V60" />
    <TikoGlasses />
  </>,
);
