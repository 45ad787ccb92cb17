import { Path } from 'react-native-svg';
import { smallBitcoin, turningArrows } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const AutoBuyBtcTransaction = registryIcon(fromShapes(<Path d={`${turningArrows}M12 12${smallBitcoin}`} />));
