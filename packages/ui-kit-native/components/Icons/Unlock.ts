import LockOpenShape from 'lucide-react-native/icons/lock-open';
import { fromLucide, registryIcon } from './registryIcon';

export const Unlock = registryIcon(fromLucide(LockOpenShape));
