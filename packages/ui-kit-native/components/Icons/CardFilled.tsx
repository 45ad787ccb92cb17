import Svg, { Path, Rect } from 'react-native-svg';
import { type DrawingProps, registryIcon } from './registryIcon';

/** The card's outline filled, with its magnetic stripe left open. */
const CardFilledDrawing = ({ width, height, strokeColor, dataTestID }: DrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" testID={dataTestID}>
    <Rect x="1.5" y="4.5" width="21" height="15" rx="2.5" fill={strokeColor} />
    <Path d="M2 10h20" stroke="#F8F7F3" strokeWidth="2" />
  </Svg>
);

export const CardFilled = registryIcon(CardFilledDrawing);
