import { stepIcon } from './pieces/stepIcon';

export const HeadIcon = stepIcon(
  'M20 38V33C17 31 15.5 27.7 15.5 24A10 10 0 0 1 25.5 14C31 14 34.5 17.5 35 22.5L37.5 27Q37.9 28 36.8 28.3L35 28.8V31.5Q35 34 32.5 34H30V38',
);
