import Svg, { Circle, Path, Text } from 'react-native-svg';
import { Inter } from '../fonts/fonts';
import { outline, palette } from './pieces/palette';

export const PoweredByCelsius = () => (
  <Svg width={148} height={44} viewBox="0 0 148 44" fill="none" accessibilityLabel="Powered by Celsius">
    <Circle cx={7} cy={23} r={4.5} {...outline} strokeWidth={3} />
    <Path d="M35 17A11 11 0 1 0 35 33" {...outline} strokeWidth={5} />
    <Text x={48} y={14} fontFamily={Inter.regular} fontSize={11} fill={palette.ink}>
      Powered by
    </Text>
    <Text x={47} y={36} fontFamily={Inter.bold} fontSize={22} fill={palette.ink}>
      Celsius
    </Text>
  </Svg>
);
