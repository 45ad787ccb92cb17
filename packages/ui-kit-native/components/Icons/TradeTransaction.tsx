import { Path } from 'react-native-svg';
import { ring } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const TradeTransaction = registryIcon(fromShapes(<Path d={`${ring}M7.5 10h9l-2.5-2.5M16.5 14h-9l2.5 2.5`} />));
