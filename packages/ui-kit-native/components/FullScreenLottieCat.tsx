import { FullScreen } from './animations/FullScreen';
import { LottieCat } from './LottieCat';
import { Colors } from './tokens/Colors';

export const FullScreenLottieCat = () => (
  <FullScreen backgroundColor={Colors.get('primaryGrey')}>
    <LottieCat />
  </FullScreen>
);
