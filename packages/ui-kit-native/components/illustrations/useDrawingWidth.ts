import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The width at which a drawing fills its box's height in its own proportions, at most the box's width. */
export function useDrawingWidth(viewBoxWidth: number, viewBoxHeight: number) {
  const [drawingWidth, setDrawingWidth] = useState<number>();
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setDrawingWidth(Math.min((layout.height / viewBoxHeight) * viewBoxWidth, layout.width));
  return [drawingWidth, onLayout] as const;
}
