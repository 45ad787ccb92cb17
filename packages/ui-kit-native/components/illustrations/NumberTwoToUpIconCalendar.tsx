import { Path } from 'react-native-svg';
import { stepNumber } from './pieces/stepNumber';

export const NumberTwoToUpIconCalendar = stepNumber(
  { number: 2 },
  'M29.3 33.8h21.4a.6.6 0 0 1 .6.6v18.3a.6.6 0 0 1-.6.6H29.3a.6.6 0 0 1-.6-.6V34.4a.6.6 0 0 1 .6-.6zM28.7 39.3h22.6M34 30.8V36M46 30.8V36',
  <Path
    fill="#2C232E"
    stroke="none"
    d="M32.9 43.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM38.9 43.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM44.9 43.5a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM32.9 48.8a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM38.9 48.8a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0zM44.9 48.8a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0z"
  />,
);
