import { Colors } from '../tokens/Colors';
import { vault } from './currencyMarks';
import { ether } from './paths';
import { registryIcon } from './registryIcon';

export const EthereumVault = registryIcon(vault(Colors.get('eth'), ether));
