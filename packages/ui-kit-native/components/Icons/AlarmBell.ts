import BellRingShape from 'lucide-react-native/icons/bell-ring';
import { fromLucide, registryIcon } from './registryIcon';

export const AlarmBell = registryIcon(fromLucide(BellRingShape));
