import { stepNumber } from './pieces/stepNumber';

export const NumberOneToUpIconDelete = stepNumber(
  { number: 1 },
  'M29.3 36h19.5M35.3 36v-1.5a1.5 1.5 0 0 1 1.5-1.5h4.5a1.5 1.5 0 0 1 1.5 1.5V36M32.3 36h13.5v13.5a1.5 1.5 0 0 1-1.5 1.5H33.8a1.5 1.5 0 0 1-1.5-1.5zM36.8 40.5v6M41.3 40.5v6',
);
