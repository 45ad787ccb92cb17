import { Colors } from '../tokens/Colors';
import { coin } from './currencyMarks';
import { ether } from './paths';
import { registryIcon } from './registryIcon';

export const EthereumCustodialGrey = registryIcon(coin(Colors.get('primaryOffGrey'), ether));
