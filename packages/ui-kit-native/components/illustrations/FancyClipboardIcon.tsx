import { Path } from 'react-native-svg';
import { cyan, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

export const FancyClipboardIcon = scene(
  { id: 'clipboard', disc: [94, 98], isOnWhite: true },
  <>
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M51 44h86a5 5 0 0 1 5 5v105a5 5 0 0 1 -5 5h-86a5 5 0 0 1 -5 -5v-105a5 5 0 0 1 5 -5z"
    />
    <Path fill={white} stroke={navy} d="M58 60h72v88H58z" />
    <Path
      fill={palestBlue}
      stroke={navy}
      d="M87 34a7 7 0 1 0 14 0a7 7 0 1 0 -14 0zM75 40h38a3 3 0 0 1 3 3v8a3 3 0 0 1 -3 3h-38a3 3 0 0 1 -3 -3v-8a3 3 0 0 1 3 -3z"
    />
    <Path
      fill={cyan}
      d="M71 76L72.8 79.6L76.7 80.1L73.9 82.9L74.5 86.9L71 85L67.5 86.9L68.1 82.9L65.3 80.1L69.2 79.6zM71 100L72.8 103.6L76.7 104.1L73.9 106.9L74.5 110.9L71 109L67.5 110.9L68.1 106.9L65.3 104.1L69.2 103.6zM71 124L72.8 127.6L76.7 128.1L73.9 130.9L74.5 134.9L71 133L67.5 134.9L68.1 130.9L65.3 128.1L69.2 127.6z"
    />
    <Path stroke={navy} d="M84 79h28M84 87h12M84 103h28M84 111h20M84 127h28M84 135h8" />
  </>,
);
