import { G, Path } from 'react-native-svg';
import { blue, navy, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

export const FancyBirthdayCakeIcon = scene(
  { id: 'Birthday-cake', disc: [96, 96], isOnWhite: true },
  <>
    <G stroke={navy} strokeLinejoin="miter">
      <Path
        fill={white}
        d="M76 47h0.1a3.8 3.8 0 0 1 3.8 3.8v18.4a3.8 3.8 0 0 1 -3.8 3.8h-0.1a3.8 3.8 0 0 1 -3.8 -3.8v-18.4a3.8 3.8 0 0 1 3.8 -3.8zM96 47h0.1a3.8 3.8 0 0 1 3.8 3.8v18.4a3.8 3.8 0 0 1 -3.8 3.8h-0.1a3.8 3.8 0 0 1 -3.8 -3.8v-18.4a3.8 3.8 0 0 1 3.8 -3.8zM116 47h0.1a3.8 3.8 0 0 1 3.8 3.8v18.4a3.8 3.8 0 0 1 -3.8 3.8h-0.1a3.8 3.8 0 0 1 -3.8 -3.8v-18.4a3.8 3.8 0 0 1 3.8 -3.8zM62 73h68v30H62zM48 103h96v39H48z"
      />
      <Path
        fill={palestBlue}
        d="M62 73H130V81c0 9-11.3 9-11.3 0c0 6-11.3 6-11.3 0c0 9-11.3 9-11.3 0c0 6-11.3 6-11.3 0c0 9-11.3 9-11.3 0c0 6-11.3 6-11.3 0zM48 103H144V111c0 9-12 9-12 0c0 6-12 6-12 0c0 9-12 9-12 0c0 6-12 6-12 0c0 9-12 9-12 0c0 6-12 6-12 0c0 9-12 9-12 0c0 6-12 6-12 0z"
      />
      <Path
        fill={blue}
        d="M76 27c4 6 5 8 5 10a5 5 0 0 1-10 0c0-2 1-4 5-10zM96 27c4 6 5 8 5 10a5 5 0 0 1-10 0c0-2 1-4 5-10zM116 27c4 6 5 8 5 10a5 5 0 0 1-10 0c0-2 1-4 5-10zM40 142h112a5.5 5.5 0 0 1 5.5 5.5v0a5.5 5.5 0 0 1 -5.5 5.5h-112a5.5 5.5 0 0 1 -5.5 -5.5v-0a5.5 5.5 0 0 1 5.5 -5.5z"
      />
    </G>
  </>,
);
