import { vaultPicture } from './picture';
import { paint } from './pieces/paint';
import { PinchingHand, Sprout } from './pieces/PinchingHand';
import { EtherSign } from './pieces/signs';

export const HandPlantEthereumImage = vaultPicture(
  <>
    <PinchingHand skin={paint.orange} lines={paint.night}>
      <Sprout color={paint.sage} />
    </PinchingHand>
    <EtherSign color={paint.blue} at={[133.6, 93.9]} turn={-26.4} scale={1.36} />
    <EtherSign color={paint.night} at={[178, 50]} />
  </>,
);
