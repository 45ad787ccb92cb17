/** Lets the screen draw and answer between two pieces of long work: all of it runs on the one script thread. */
export const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 0));
