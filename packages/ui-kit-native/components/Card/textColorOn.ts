/** The brightness that the eye sees, from 0 to 1. */
const brightness = (hex: string) =>
  [0.299, 0.587, 0.114].reduce(
    (sum, share, index) => sum + (share * parseInt(hex.slice(1 + index * 2, 3 + index * 2), 16)) / 255,
    0,
  );

/** Dark text on light cards, light text on dark ones. */
export const textColorOn = (background: string) => (brightness(background) < 0.45 ? 'white' : 'text');
