import { Colors } from '../tokens/Colors';
import { coin } from './currencyMarks';
import { ether } from './paths';
import { registryIcon } from './registryIcon';

export const EthereumCustodial = registryIcon(coin(Colors.get('eth'), ether));
