import BellShape from 'lucide-react-native/icons/bell';
import { fromLucide, registryIcon } from './registryIcon';

export const Alert = registryIcon(fromLucide(BellShape));
