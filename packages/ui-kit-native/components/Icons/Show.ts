import EyeShape from 'lucide-react-native/icons/eye';
import { fromLucide, registryIcon } from './registryIcon';

export const Show = registryIcon(fromLucide(EyeShape));
