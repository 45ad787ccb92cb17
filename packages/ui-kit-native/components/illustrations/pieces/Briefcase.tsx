import { Path } from 'react-native-svg';
import { blue, navy, palestBlue } from './blues';

/** A briefcase around the origin, 97 wide and 72 high. */
export const Briefcase = () => (
  <>
    <Path
      fill={palestBlue}
      stroke={navy}
      d="M-42.1 -36h84.2a6.4 6.4 0 0 1 6.4 6.4v59.2a6.4 6.4 0 0 1 -6.4 6.4h-84.2a6.4 6.4 0 0 1 -6.4 -6.4v-59.2a6.4 6.4 0 0 1 6.4 -6.4z"
    />
    <Path stroke={navy} d="M-48.5-8C-34 2-20 6-7 7M48.5-8C34 2 20 6 7 7M31 16v11M39 8v19" />
    <Path fill={blue} stroke={navy} d="M-4 1h8a3 3 0 0 1 3 3v7a3 3 0 0 1 -3 3h-8a3 3 0 0 1 -3 -3v-7a3 3 0 0 1 3 -3z" />
  </>
);
