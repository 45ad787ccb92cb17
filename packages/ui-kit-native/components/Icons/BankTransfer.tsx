import { Path } from 'react-native-svg';
import { ring } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const BankTransfer = registryIcon(fromShapes(<Path d={`${ring}M7.5 10h9L14 7.5M16.5 14h-9l2.5 2.5`} />));
