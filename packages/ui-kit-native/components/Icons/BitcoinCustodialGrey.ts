import { Colors } from '../tokens/Colors';
import { coin } from './currencyMarks';
import { bitcoin } from './paths';
import { registryIcon } from './registryIcon';

export const BitcoinCustodialGrey = registryIcon(coin(Colors.get('primaryOffGrey'), bitcoin));
