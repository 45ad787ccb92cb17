import { vaultPicture } from './picture';
import { CoinsInHand } from './pieces/CoinsInHand';
import { paint } from './pieces/paint';

const coin = { color: paint.orange, face: paint.lilac };

export const HandCoinsImage = vaultPicture(
  <CoinsInHand skin={paint.blue} lines={paint.lilac} euros={coin} bitcoins={coin} />,
);
