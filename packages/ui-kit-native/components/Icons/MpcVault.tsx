import { Path } from 'react-native-svg';
import { safe } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const MpcVault = registryIcon(fromShapes(<Path d={`${safe}M12 7.5L8 14.3h8zM12 7.5h.01`} />));
