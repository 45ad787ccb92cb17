import { Colors } from '../tokens/Colors';
import { vault } from './currencyMarks';
import { bitcoin } from './paths';
import { registryIcon } from './registryIcon';

export const BitcoinVault = registryIcon(vault(Colors.get('btc'), bitcoin));
