import { Path } from 'react-native-svg';
import { smallEther } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const RestoreEthereumWallet = registryIcon(
  fromShapes(<Path d={`M3 3v5h5M3.3 8a9.8 9.8 0 1 1-1.1 4M12 12${smallEther}`} />),
);
