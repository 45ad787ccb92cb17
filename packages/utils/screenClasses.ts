import { dimensions } from '@kit/layout/dimensions';

/** Asked once: screens keep their layout while they are open. */
export const isSmallDevice = dimensions.hasSmallWidth() || dimensions.isIPhone6AndLower();
export const isXSmallDevice = dimensions.isXSmallHeight() || dimensions.isIPhone5sAndLower();

/** The edge of a square illustration. */
export const getImageSize = () => {
  if (dimensions.hasSmallWidth() || dimensions.isSmallHeight() || dimensions.isXSmallHeight()) return '140';
  return dimensions.isIPhone6AndLower() ? '200' : '327';
};

/** The edge of a picture of the paper backup. */
export const getPaperImageSize = () => (isSmallDevice ? '280' : '320');
