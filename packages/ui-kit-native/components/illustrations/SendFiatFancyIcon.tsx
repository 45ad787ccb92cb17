import { Path } from 'react-native-svg';
import { cyan } from './pieces/blues';
import { euroSign } from './pieces/moneySigns';
import { LeavingPlane, PlaneBadge } from './pieces/PaperPlanes';
import { scene } from './scene';

export const SendFiatFancyIcon = scene(
  { id: 'send-fiat', disc: [97, 95] },
  <>
    <LeavingPlane />
    <PlaneBadge color={cyan}>
      <Path d={euroSign} transform="scale(.85)" />
    </PlaneBadge>
  </>,
);
