import Svg, { Path } from 'react-native-svg';
import { colorTokens } from '../tokens/colorTokens';
import { type DrawingProps, registryIcon } from './registryIcon';

export const FailBallIconDrawing = ({
  width,
  height,
  color = colorTokens.semantic.error,
  dataTestID,
}: DrawingProps) => (
  <Svg viewBox="0 0 20 20" fill="none" width={width} height={height} testID={dataTestID}>
    <Path
      d="M10 0C4.48 0 0 4.48 0 10s4.48 10 10 10 10-4.48 10-10S15.52 0 10 0zm1 15H9v-2h2v2zm0-4H9V5h2v6z"
      fill={color}
    />
  </Svg>
);

export const FailBallIcon = registryIcon(FailBallIconDrawing);
