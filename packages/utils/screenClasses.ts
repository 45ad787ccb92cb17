import { dimensions } from '@kit/layout/dimensions';

// Low or narrow phones; `deviceClasses.ts` goes by height alone. Measured once, so that open screens keep their layout.
export const isSmallDevice = dimensions.hasSmallWidth() || dimensions.isIPhone6AndLower();
export const isXSmallDevice = dimensions.isXSmallHeight() || dimensions.isIPhone5sAndLower();
