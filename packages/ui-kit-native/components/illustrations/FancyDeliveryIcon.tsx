import { Path } from 'react-native-svg';
import { blue, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

export const FancyDeliveryIcon = scene(
  { id: 'delivery', disc: [97.5, 95] },
  <>
    <Path
      stroke={navy}
      d="M39 62L97 126M57 66L97 126M77 68L97 126M97 69L97 126M117 68L97 126M136 66L97 126M155 62L97 126"
    />
    <Path
      fill={white}
      stroke={navy}
      d="M97 14Q30 20 30 66Q39 60 48 70Q48 20 97 14zM97 14Q67 20 67 72Q77 60 87 73Q87 20 97 14zM97 14Q107 20 107 73Q117 60 127 72Q127 20 97 14zM97 14Q146 20 146 70Q155 60 164 66Q164 20 97 14z"
    />
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M97 14Q48 20 48 70Q57 60 67 72Q67 20 97 14zM97 14Q87 20 87 73Q97 60 107 73Q107 20 97 14zM97 14Q127 20 127 72Q136 60 146 70Q146 20 97 14z"
    />
    <Path fill={blue} stroke={navy} d="M74 128h46v46H74z" />
    <Path stroke={navy} d="M74 136h46M74 166h46M82 136v30M112 136v30M82 136l30 30M112 136l-30 30" />
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M143 134L145.6 139.4L151.6 140.2L147.3 144.4L148.3 150.3L143 147.5L137.7 150.3L138.7 144.4L134.4 140.2L140.4 139.4zM44.9 143.1L48.2 148.1L54.2 148.2L50.4 152.9L52.1 158.6L46.5 156.5L41.6 159.9L41.9 153.9L37.2 150.3L42.9 148.7z"
    />
    <Path fill={palestBlue} stroke={navy} d="M31.4 112a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0 -9.2 0z" />
  </>,
);
