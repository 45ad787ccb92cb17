import { stepIcon } from './pieces/stepIcon';

export const PhoneIcon = stepIcon(
  'M21.5 15H30.5A2.5 2.5 0 0 1 33 17.5V34.5A2.5 2.5 0 0 1 30.5 37H21.5A2.5 2.5 0 0 1 19 34.5V17.5A2.5 2.5 0 0 1 21.5 15zM26 33h.01',
);
