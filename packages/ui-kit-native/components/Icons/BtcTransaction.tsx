import { Path } from 'react-native-svg';
import { bitcoin, ring } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const BtcTransaction = registryIcon(fromShapes(<Path d={`${ring}M12 12${bitcoin}`} />));
