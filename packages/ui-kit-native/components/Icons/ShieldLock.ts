import ShieldLockShape from 'lucide-react-native/icons/shield-lock';
import { fromLucide, registryIcon } from './registryIcon';

export const ShieldLock = registryIcon(fromLucide(ShieldLockShape));
