import { type ReactNode, useState } from 'react';
import Svg from 'react-native-svg';
import { dimensions } from '../layout/dimensions';
import { getImageSize } from '../layout/imageSizes';

type Size = readonly [width: number | string, height: number | string];
type Frame = readonly [width: number, height: number];

const squareByScreenWidth = (): Size => (dimensions.hasSmallWidth() ? [200, 200] : [327, 327]);

/** Makes a picture of the given frame. Its size is chosen when it appears, and stays while it is shown. */
export const picture = (frame: Frame, shapes: ReactNode, chooseSize: () => Size = () => frame) =>
  function Picture() {
    const [[width, height]] = useState(chooseSize);
    return (
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${frame.join(' ')}`}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {shapes}
      </Svg>
    );
  };

const squareByScreenHeight = (): Size => {
  if (dimensions.isSmallHeight()) return [150, 150];
  return dimensions.isLowerHeight(dimensions.IPhone6.height) ? [180, 180] : [264, 264];
};

export const pictureByScreenHeight = (frame: Frame, shapes: ReactNode) => picture(frame, shapes, squareByScreenHeight);

export const pictureByScreenWidth = (frame: Frame, shapes: ReactNode) => picture(frame, shapes, squareByScreenWidth);

export const vaultPicture = (shapes: ReactNode) => picture([327, 327], shapes, () => [getImageSize(), getImageSize()]);

/** Makes a square picture that takes a width, and follows the screen's without. */
export const resizablePicture = (edge: number, shapes: ReactNode) =>
  function ResizablePicture({ width }: { width?: number | string }) {
    const size = width || squareByScreenWidth()[0];
    return (
      <Svg
        width={size}
        height={size}
        viewBox={`0 0 ${edge} ${edge}`}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {shapes}
      </Svg>
    );
  };
