import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import Svg from 'react-native-svg';
import { useDrawingWidth } from './useDrawingWidth';

export type ImageSize = { width?: DimensionValue; height?: DimensionValue };
type SvgImageProps = ImageSize & { viewBoxWidth: number; viewBoxHeight: number; children?: ReactNode };

/** Fits a drawing into its box, as high as the box and centred. */
export function SvgImage({ width = '100%', height = '100%', viewBoxWidth, viewBoxHeight, children }: SvgImageProps) {
  const [drawingWidth, onLayout] = useDrawingWidth(viewBoxWidth, viewBoxHeight);
  return (
    <View style={{ width, height, alignItems: 'center' }} onLayout={onLayout}>
      <Svg viewBox={`0 0 ${viewBoxWidth} ${viewBoxHeight}`} width={drawingWidth} height="100%">
        {children}
      </Svg>
    </View>
  );
}
