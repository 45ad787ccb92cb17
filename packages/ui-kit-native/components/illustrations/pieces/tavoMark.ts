/** The mark of the earlier brand, on a canvas of 64 by 64: the stem of a "t" and a leaf for its bar. */
export const tavoMark = {
  stem: 'M26 8V42C26 51 32 56 41 54',
  leaf: 'M12 24C20 14 40 12 54 18C46 30 26 32 12 24z',
};
