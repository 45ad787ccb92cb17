import { stepNumber } from './pieces/stepNumber';

export const NumberThreeToUpIcon = stepNumber(
  { number: 3 },
  'M27.8 40V31.3a1.5 1.5 0 0 1 1.5-1.5h19.5a1.5 1.5 0 0 1 1.5 1.5v12a1.5 1.5 0 0 1-1.5 1.5h-6M36.5 38.9a3 3 0 1 1 4.5 1M31 32.9v.1M47 41.6v.1M27.8 46.3a6 3 0 1 0 12 0a6 3 0 1 0-12 0M27.8 46.3v3a6 3 0 0 0 12 0v-3M27.8 49.3a6 3 0 0 0 12 0',
);
