import { Path } from 'react-native-svg';
import { cutCard } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const CardPush = registryIcon(fromShapes(<Path d={`${cutCard}M18.5 21.5V15M15.5 17.8l3-3 3 3`} />));
