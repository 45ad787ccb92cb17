import { Path } from 'react-native-svg';
import { blue, navy, paleBlue, palestBlue } from './blues';

/** A cone that lies on its scoop. */
export const DroppedIceCream = () => (
  <>
    <Path fill={palestBlue} stroke={navy} d="M83 96L149 40q3-2 2 2L126 124" />
    <Path stroke={navy} d="M119.8 113.1l14.6 -48.9M111.5 107.7l9.1 -30.7M103.2 102.3l5.7 -19.2M94.9 96.9l1.1 -3.8" />
    <Path
      fill={paleBlue}
      stroke={blue}
      d="M78 93L127 124c5 4 6 9 3 12 4 4 2 11-4 11H68c-7 0-9-7-5-11-4-5-2-11 4-13-4-6-1-12 4-14-1-6 2-12 7-16z"
    />
    <Path stroke={blue} d="M75 129c3 7 14 7 17 0" />
  </>
);
