import Svg, { Path } from 'react-native-svg';
import { colorTokens } from '../tokens/colorTokens';
import { type DrawingProps, registryIcon } from './registryIcon';

export const SuccessBallIconDrawing = ({
  width,
  height,
  color = colorTokens.semantic.success,
  dataTestID,
}: DrawingProps) => (
  <Svg viewBox="0 0 20 20" fill="none" width={width} height={height} testID={dataTestID}>
    <Path
      d="M10 0C4.48 0 0 4.48 0 10s4.48 10 10 10 10-4.48 10-10S15.52 0 10 0zM8 15l-5-5 1.41-1.41L8 12.17l7.59-7.59L17 6l-9 9z"
      fill={color}
    />
  </Svg>
);

export const SuccessBallIcon = registryIcon(SuccessBallIconDrawing);
