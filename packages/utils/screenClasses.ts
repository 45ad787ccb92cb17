import { dimensions } from '@kit/layout/dimensions';

/** Asked once: screens keep their layout while they are open. */
export const isSmallDevice = dimensions.hasSmallWidth() || dimensions.isIPhone6AndLower();
export const isXSmallDevice = dimensions.isXSmallHeight() || dimensions.isIPhone5sAndLower();
