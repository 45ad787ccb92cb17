/** The frame of an icon of 48 by 48 units. */
export const squareFrame = 'M6 3h36a3 3 0 0 1 3 3v36a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3z';
