import { FullScreen } from './animations/FullScreen';
import { LottieBanana } from './LottieBanana';
import { Colors } from './tokens/Colors';

export const FullScreenLottieBanana = () => (
  <FullScreen backgroundColor={Colors.get('backgroundLight')}>
    <LottieBanana />
  </FullScreen>
);
