import { FullScreen } from './animations/FullScreen';
import { LottieMuscleArm } from './LottieMuscleArm';
import { Colors } from './tokens/Colors';

export const FullScreenLottieMuscleArm = () => (
  <FullScreen backgroundColor={Colors.get('primaryGrey')}>
    <LottieMuscleArm />
  </FullScreen>
);
