import XShape from 'lucide-react-native/icons/x';
import { colorTokens } from '../tokens/colorTokens';
import { fromLucide, registryIcon } from './registryIcon';

export const RedCross = registryIcon(fromLucide(XShape, { defaultColor: colorTokens.semantic.error }));
