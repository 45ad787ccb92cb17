import { G } from 'react-native-svg';
import { bitcoin, euro } from '../Icons/paths';
import { picture } from './picture';
import { paint } from './pieces/paint';
import { PinchingHand, Sprout } from './pieces/PinchingHand';
import { DrawnCoin, EtherSign } from './pieces/signs';

export const CryptoInDailyLife = picture(
  [202, 273],
  <>
    <G transform="translate(-62 -32)">
      <PinchingHand skin={paint.coral} lines={paint.ink}>
        <Sprout color={paint.mint} />
      </PinchingHand>
    </G>
    <EtherSign color={paint.forest} at={[52, 72]} turn={-20} />
    <DrawnCoin color={paint.ink} sign={bitcoin} at={[108, 28]} turn={10} scale={1.1} />
    <DrawnCoin color={paint.coral} sign={euro} at={[172, 62]} turn={18} scale={1.1} />
  </>,
);
