import { Path } from 'react-native-svg';
import { cutBell, smallEther } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const AlertEthereum = registryIcon(fromShapes(<Path d={`${cutBell}M17.9 16.6${smallEther}`} />));
