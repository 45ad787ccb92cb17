import ArrowLeftShape from 'lucide-react-native/icons/arrow-left';
import { fromLucide, registryIcon } from './registryIcon';

export const ArrowLeft = registryIcon(fromLucide(ArrowLeftShape));
