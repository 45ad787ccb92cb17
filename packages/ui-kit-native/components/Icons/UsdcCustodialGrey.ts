import { Colors } from '../tokens/Colors';
import { coin } from './currencyMarks';
import { dollar } from './paths';
import { registryIcon } from './registryIcon';

export const UsdcCustodialGrey = registryIcon(coin(Colors.get('primaryOffGrey'), dollar));
