/** Milliseconds: a frame. */
const LONGEST_WORK = 16;
let lastPause = 0;

/** Between two pieces of long work it lets the screen draw and answer, when that is due: all runs on one script thread. */
export async function pause() {
  if (Date.now() - lastPause < LONGEST_WORK) return;
  await new Promise<void>((resolve) => setTimeout(resolve, 0));
  lastPause = Date.now();
}
