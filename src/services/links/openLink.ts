type Listener = (url: string) => void;

const listeners = new Set<Listener>();

/** Opens one of the app's own links, as if it came from outside. */
export const openLink = (url: string) => listeners.forEach((listener) => listener(url));

export function onLinkOpened(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
