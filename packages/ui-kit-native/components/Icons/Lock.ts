import LockShape from 'lucide-react-native/icons/lock';
import { fromLucide, registryIcon } from './registryIcon';

export const Lock = registryIcon(fromLucide(LockShape));
