import { colorTokens } from '../tokens/colorTokens';
import { coin } from './currencyMarks';
import { euro } from './paths';
import { registryIcon } from './registryIcon';

export const EuroCustodial = registryIcon(coin(colorTokens.primary.forest[25], euro));
