import { Path } from 'react-native-svg';
import { bitcoinSign } from './pieces/moneySigns';
import { ArrivingPlane, PlaneBadge } from './pieces/PaperPlanes';
import { scene } from './scene';

export const ReceiveBTCFancyIcon = scene(
  { id: 'receive-btc-final', disc: [97, 95] },
  <>
    <ArrivingPlane />
    <PlaneBadge color="#FF8039">
      <Path d={bitcoinSign} transform="scale(.85)" />
    </PlaneBadge>
  </>,
);
