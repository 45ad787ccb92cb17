import { memo, type PropsWithChildren } from 'react';

type KeptWhileClosingProps = PropsWithChildren<{ isClosing: boolean }>;

/** Owners often clear what an overlay shows as they close it; it leaves the screen with its content all the same. */
export const KeptWhileClosing = memo(
  ({ children }: KeptWhileClosingProps) => children,
  (_, { isClosing }) => isClosing,
);
KeptWhileClosing.displayName = 'KeptWhileClosing';
