import { useFireblocksNCWInitializer } from './useFireblocksNCWInitializer';

/** Shows nothing: a component, so that its code can load after the start. */
export function MpcStore() {
  useFireblocksNCWInitializer();
  return null;
}
