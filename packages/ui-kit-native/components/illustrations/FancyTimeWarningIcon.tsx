import { G, Path } from 'react-native-svg';
import { cyan, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

export const FancyTimeWarningIcon = scene(
  { id: 'time-warning', disc: [96, 98.6], isOnWhite: true },
  <>
    <G strokeWidth={3.3}>
      <Path fill={palestBlue} stroke={navy} d="M48.6 37.6h86.8v105.8H48.6z" />
      <Path fill={paleBlue} stroke={navy} d="M48.6 37.6h86.8v15.4H48.6z" />
      <Path
        fill={navy}
        d="M103.1 45.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0zM112.5 45.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0zM121.8 45.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0z"
      />
      <Path
        stroke={navy}
        strokeWidth={4.4}
        d="M57 66H104M57 79H80M91 79H114M57 92H66M76 92H110M57 105H85M97 105H115M57 117H85M57 130H91"
      />
      <Path fill={paleBlue} stroke={navy} d="M122.9 100.5a6.7 6.7 0 1 0 13.4 0a6.7 6.7 0 1 0 -13.4 0z" />
      <Path fill={cyan} stroke={navy} d="M106.3 137.1a23.3 23.3 0 1 0 46.6 0a23.3 23.3 0 1 0 -46.6 0z" />
      <Path fill={white} stroke={navy} d="M113 137.1a16.6 16.6 0 1 0 33.2 0a16.6 16.6 0 1 0 -33.2 0z" />
      <Path stroke={navy} d="M129.6 108v5M146 118l3 3" />
      <Path stroke={cyan} d="M129.6 127v10l8.7-5" />
    </G>
  </>,
);
