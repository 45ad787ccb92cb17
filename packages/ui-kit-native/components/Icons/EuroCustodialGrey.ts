import { Colors } from '../tokens/Colors';
import { coin } from './currencyMarks';
import { euro } from './paths';
import { registryIcon } from './registryIcon';

export const EuroCustodialGrey = registryIcon(coin(Colors.get('primaryOffGrey'), euro));
