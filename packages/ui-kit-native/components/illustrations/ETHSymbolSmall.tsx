import Svg, { Path } from 'react-native-svg';
import type { ETHSymbolProps } from './ETHSymbol';

/** The Ether mark, flat, for small sizes. */
export const ETHSymbolSmall = ({ size = 32, color }: ETHSymbolProps) => (
  <Svg width={size * 0.625} height={size} viewBox="0 0 20 32">
    <Path d="M10 0L20 16.3L10 22.1L0 16.3z" fill={color} />
    <Path d="M0 18.2L10 24L20 18.2L10 32z" fill={color} fillOpacity={0.9} />
  </Svg>
);
