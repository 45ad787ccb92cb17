import EyeOffShape from 'lucide-react-native/icons/eye-off';
import { fromLucide, registryIcon } from './registryIcon';

export const Hide = registryIcon(fromLucide(EyeOffShape));
