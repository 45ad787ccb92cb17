import { stepNumber } from './pieces/stepNumber';

export const NumberFourToUpIcon = stepNumber(
  { number: 4 },
  'M28.2 29.7h6.6M31.5 29.7v9M41 38.7l3.4-9 3.4 9M42.3 35.7h4.2M28.1 43.7l3.4 9 3.4-9M44.5 43.7a3.4 4.5 0 0 1 0 9 3.4 4.5 0 0 1 0-9z',
);
