/** A paper plane that flies to the upper right, in 24 by 24 units. */
export const paperPlane =
  'M21.5 2.5L2.5 10.8l7.7 3 3 7.7zM21.5 2.5L10.2 13.8M3.3 20.7l4.5-4.5M6.9 20.8l1.4-1.4M4.1 16.2l.5-.5';
