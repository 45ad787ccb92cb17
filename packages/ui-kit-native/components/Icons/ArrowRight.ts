import ArrowRightShape from 'lucide-react-native/icons/arrow-right';
import { fromLucide, registryIcon } from './registryIcon';

export const ArrowRight = registryIcon(fromLucide(ArrowRightShape));
