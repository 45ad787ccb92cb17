import { Path } from 'react-native-svg';
import { navy, paleBlue, white } from './blues';

/** A shield with three stars and a tick. */
export const StarredShield = () => (
  <>
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M66 52h64c0 9 7 16 18 16v46c0 22-20 37-50 46-30-9-50-24-50-46V68c11 0 18-7 18-16z"
    />
    <Path fill={white} stroke={navy} d="M75 115l9-9 13 12.5L121 89l9 8-32 36z" />
    <Path
      fill={white}
      stroke={navy}
      strokeWidth={2}
      d="M80 73L81.9 76.9L86.2 77.5L83.1 80.5L83.8 84.8L80 82.8L76.2 84.8L76.9 80.5L73.8 77.5L78.1 76.9zM98 73L99.9 76.9L104.2 77.5L101.1 80.5L101.8 84.8L98 82.8L94.2 84.8L94.9 80.5L91.8 77.5L96.1 76.9zM116 73L117.9 76.9L122.2 77.5L119.1 80.5L119.8 84.8L116 82.8L112.2 84.8L112.9 80.5L109.8 77.5L114.1 76.9z"
    />
    <Path stroke={navy} d="M75 59h10M93 59h27M56 100c0 17 6 29 20 39M82 144c3 2 6 4 10 5" />
  </>
);
