import { G } from 'react-native-svg';
import { picture } from './picture';
import { CoinsInHand } from './pieces/CoinsInHand';
import { paint } from './pieces/paint';

export const HandShowingCoins = picture(
  [328, 327],
  <G transform="translate(-37 -36) scale(1.3)">
    <CoinsInHand
      skin={paint.stone}
      lines={paint.ink}
      euros={{ color: paint.ink, face: paint.leaf }}
      bitcoins={{ color: paint.forest, face: paint.mint }}
    />
  </G>,
);
