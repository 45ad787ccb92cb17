import { FullScreen } from './animations/FullScreen';
import { LottieTavoLogo } from './LottieTavoLogo';

export const FullScreenLottieTavoLogo = () => (
  <FullScreen>
    <LottieTavoLogo />
  </FullScreen>
);
