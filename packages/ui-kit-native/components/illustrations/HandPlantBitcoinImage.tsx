import { bitcoin } from '../Icons/paths';
import { vaultPicture } from './picture';
import { paint } from './pieces/paint';
import { PinchingHand, Sprout } from './pieces/PinchingHand';
import { DrawnCoin } from './pieces/signs';

export const HandPlantBitcoinImage = vaultPicture(
  <>
    <PinchingHand skin={paint.coral} lines={paint.night}>
      <Sprout color={paint.mint} />
    </PinchingHand>
    <DrawnCoin color={paint.night} sign={bitcoin} at={[181.8, 57.7]} turn={14} scale="1.5 1.32" />
    <DrawnCoin color={paint.leaf} sign={bitcoin} at={[118.6, 111.4]} turn={-30} scale="1.5 1.32" />
  </>,
);
