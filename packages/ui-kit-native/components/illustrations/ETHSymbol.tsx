import Svg, { Path } from 'react-native-svg';

export type ETHSymbolProps = { size?: number; color?: string };

/** The Ether mark, shaded in five facets. */
export const ETHSymbol = ({ size = 32, color }: ETHSymbolProps) => (
  <Svg width={size * 0.625} height={size} viewBox="0 0 20 32" fill="none">
    <Path d="M10 11.8L20 16.3L10 22.1L0 16.3z" fill={color} opacity={0.6} />
    <Path d="M10 0V22.1L0 16.3z" fill={color} opacity={0.45} />
    <Path d="M10 0L20 16.3L10 22.1z" fill={color} opacity={0.8} />
    <Path d="M0 18.2L10 24V32z" fill={color} opacity={0.45} />
    <Path d="M20 18.2L10 32V24z" fill={color} opacity={0.8} />
  </Svg>
);
