import CheckShape from 'lucide-react-native/icons/check';
import { colorTokens } from '../tokens/colorTokens';
import { fromLucide, registryIcon } from './registryIcon';

export const ThinGreenTick = registryIcon(fromLucide(CheckShape, { defaultColor: colorTokens.semantic.success }));
