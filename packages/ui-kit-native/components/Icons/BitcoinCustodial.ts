import { Colors } from '../tokens/Colors';
import { coin } from './currencyMarks';
import { bitcoin } from './paths';
import { registryIcon } from './registryIcon';

export const BitcoinCustodial = registryIcon(coin(Colors.get('btc'), bitcoin));
