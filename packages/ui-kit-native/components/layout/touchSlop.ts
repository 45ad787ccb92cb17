const LEAST_SIZE = 44;
const roomBeside = (size: number) => Math.max(0, (LEAST_SIZE - size) / 2);

/** Room around a small control, so that a finger finds it. Without a width only above and below. */
export const touchSlop = (height: number, width = LEAST_SIZE) => ({
  top: roomBeside(height),
  bottom: roomBeside(height),
  left: roomBeside(width),
  right: roomBeside(width),
});
