import { stepNumber } from './pieces/stepNumber';

export const NumberOneToUpIcon = stepNumber(
  { number: 1 },
  'M48.8 40.5V32.6a1.5 1.5 0 0 0-1.5-1.5h-18a1.5 1.5 0 0 0-1.5 1.5v15.8a1.5 1.5 0 0 0 1.5 1.5h5.5M27.8 35.6h21M34.9 41c-.4-1.6-3.8-1.6-3.8.1 0 2 3.8.9 3.8 2.9 0 1.8-3.6 1.8-4 0M33 38.5v1.2M33 45.3v1.2',
);
