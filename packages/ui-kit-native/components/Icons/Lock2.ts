import LockKeyholeShape from 'lucide-react-native/icons/lock-keyhole';
import { fromLucide, registryIcon } from './registryIcon';

export const Lock2 = registryIcon(fromLucide(LockKeyholeShape));
