import { Path } from 'react-native-svg';
import { bitcoinSign } from './pieces/moneySigns';
import { LeavingPlane, PlaneBadge } from './pieces/PaperPlanes';
import { scene } from './scene';

export const SendBTCFancyIcon = scene(
  { id: 'send-btc', disc: [97, 95] },
  <>
    <LeavingPlane />
    <PlaneBadge color="#FF8039">
      <Path d={bitcoinSign} transform="scale(.85)" />
    </PlaneBadge>
  </>,
);
