import { Colors } from '../tokens/Colors';
import { coin } from './currencyMarks';
import { dollar } from './paths';
import { registryIcon } from './registryIcon';

export const UsdcCustodial = registryIcon(coin(Colors.get('currenciesDefault'), dollar));
