import RotateCwShape from 'lucide-react-native/icons/rotate-cw';
import { fromLucide, registryIcon } from './registryIcon';

export const Refresh = registryIcon(fromLucide(RotateCwShape));
