import { Path } from 'react-native-svg';
import { colorTokens } from '../tokens/colorTokens';
import { fromShapes, registryIcon } from './registryIcon';

export const GreenTick = registryIcon(
  fromShapes(<Path d="M3 13l6 6L21 6" />, { defaultColor: colorTokens.semantic.success }),
);
