import CrownShape from 'lucide-react-native/icons/crown';
import { fromLucide, registryIcon } from './registryIcon';

export const Crown = registryIcon(fromLucide(CrownShape));
