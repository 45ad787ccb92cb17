import CircleAlertShape from 'lucide-react-native/icons/circle-alert';
import { fromLucide, registryIcon } from './registryIcon';

export const WarningCircle = registryIcon(fromLucide(CircleAlertShape));
