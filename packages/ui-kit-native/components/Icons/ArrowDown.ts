import ArrowDownShape from 'lucide-react-native/icons/arrow-down';
import { fromLucide, registryIcon } from './registryIcon';

export const ArrowDown = registryIcon(fromLucide(ArrowDownShape));
