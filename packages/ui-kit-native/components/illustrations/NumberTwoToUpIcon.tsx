import { stepNumber } from './pieces/stepNumber';

export const NumberTwoToUpIcon = stepNumber(
  { number: 2 },
  'M36.3 47.3h-6a1.5 1.5 0 0 1-1.5-1.5V33.8a1.5 1.5 0 0 1 1.5-1.5h13.5a1.5 1.5 0 0 1 1.5 1.5v4.5M28.8 36.8h16.5M33.3 30.8v3M40.8 30.8v3M39.3 47.3a6 6 0 1 0 12 0a6 6 0 1 0 -12 0zM47.2 45.8c-.4-1.6-3.8-1.6-3.8.1 0 2 3.8.9 3.8 2.9 0 1.8-3.6 1.8-4 0M45.3 43.3v1.2M45.3 50.1v1.2',
);
