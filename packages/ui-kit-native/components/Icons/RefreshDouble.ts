import RefreshCwShape from 'lucide-react-native/icons/refresh-cw';
import { fromLucide, registryIcon } from './registryIcon';

export const RefreshDouble = registryIcon(fromLucide(RefreshCwShape));
