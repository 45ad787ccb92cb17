/** Room above and below a low control, so that a finger finds it. */
export const touchSlop = (height: number) => {
  const room = Math.max(0, (44 - height) / 2);
  return { top: room, bottom: room };
};
