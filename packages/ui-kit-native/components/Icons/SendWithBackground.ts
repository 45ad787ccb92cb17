import { colorTokens } from '../tokens/colorTokens';
import { coin } from './currencyMarks';
import { registryIcon } from './registryIcon';

export const SendWithBackground = registryIcon(coin(colorTokens.primary.offGrey[75], 'm-4 4 8-8m-6.5 0h6.5v6.5'));
