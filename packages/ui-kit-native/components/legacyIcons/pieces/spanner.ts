/** A spanner with its jaw at the upper right, in 32 by 32 units. */
export const spanner =
  'M3.4 25.2L15.5 13A8.5 8.5 0 0 1 26 4.4L21.7 8.7l.9 2.3.7.7 2 .6 4.3-4.3a8.5 8.5 0 0 1-10.6 8.5L6.8 28.6a2.4 2.4 0 1 1-3.4-3.4zM5.1 26.9v.1';
