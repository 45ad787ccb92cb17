import { Path } from 'react-native-svg';
import { bitcoin, safe } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const SafeBTC = registryIcon(fromShapes(<Path d={`${safe}M12 11.25${bitcoin}`} />));
