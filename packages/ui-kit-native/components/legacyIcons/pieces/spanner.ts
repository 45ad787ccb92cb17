/** A spanner with its jaw at the upper right, in 32 by 32 units. */
export const spanner =
  'M16.9 10.3A6.8 6.8 0 0 1 24.5 1.8L20.6 5.6A4.1 4.1 0 0 0 26.4 11.4L30.3 7.5A6.8 6.8 0 0 1 21.7 15.1L7.5 29.3A3.4 3.4 0 0 1 2.7 24.5z';
