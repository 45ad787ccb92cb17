import { Path } from 'react-native-svg';
import { stepNumber } from './pieces/stepNumber';

export const NumberTwoToUpIconCalendar = stepNumber(
  { number: 2 },
  'M34 30.8V36M46 30.8V36',
  <>
    <Path strokeWidth={1.2} d="M28.8 33.8h22.5v19.5H28.8zM28.8 39.3h22.5" />
    <Path
      fill="#2C232E"
      stroke="none"
      d="M32.9 43.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM38.9 43.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM44.9 43.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM32.9 48.8a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM38.9 48.8a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM44.9 48.8a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0z"
    />
  </>,
);
