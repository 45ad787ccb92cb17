import { colorTokens } from '../tokens/colorTokens';
import { coin } from './currencyMarks';
import { registryIcon } from './registryIcon';

export const ReceiveWithBackground = registryIcon(coin(colorTokens.primary.offGrey[75], 'm4-4-8 8m6.5 0h-6.5v-6.5'));
