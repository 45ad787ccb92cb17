import TriangleAlertShape from 'lucide-react-native/icons/triangle-alert';
import { fromLucide, registryIcon } from './registryIcon';

export const Warning = registryIcon(fromLucide(TriangleAlertShape));
