import { Circle, Path } from 'react-native-svg';
import { blue, navy, paleBlue, white } from './pieces/blues';
import { bitcoinSign } from './pieces/moneySigns';
import { scene } from './scene';

export const FancyWithdrawIcon = scene(
  { id: 'withdraw', disc: [96, 96] },
  <>
    <Path
      fill={white}
      stroke={navy}
      d="M59.6 84.8H53A5.5 5.5 0 0 1 47.5 79.3V57.1A5.5 5.5 0 0 1 53 51.6H139A5.5 5.5 0 0 1 144.5 57.1V79.3A5.5 5.5 0 0 1 139 84.8H132.4"
    />
    <Path fill={white} d="M71.8 82.7L58 107.5V139H85L92 100z" />
    <Path stroke={navy} d="M71.8 82.7L58 107.5V139H72.8" />
    <Path fill={white} stroke={navy} strokeLinejoin="miter" d="M79.9 64.1H111.9A24.8 24.8 0 1 1 79.9 64.1z" />
    <Circle cx={95.9} cy={83} r={19.6} fill={blue} />
    <Path stroke={navy} strokeWidth={3.5} d={bitcoinSign} transform="translate(95.9 83) rotate(15) scale(1.1)" />
    <Path stroke={navy} d="M58 71.6V64.2H134V71.6" />
    <Path
      fill={white}
      stroke={navy}
      d="M71 139H84.3C85 126 91 120 97 112C101.5 106 103 95 102.5 86A4.6 4.6 0 0 0 93.5 85.5C91 96 85 102 76 106.5"
    />
    <Path stroke={navy} d="M52.9 154.8V139H91.4V154.8" />
    <Path fill={paleBlue} d="M57.1 143.1H87.1V155.4H57.1z" />
  </>,
);
