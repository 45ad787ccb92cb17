import ArrowUpShape from 'lucide-react-native/icons/arrow-up';
import { fromLucide, registryIcon } from './registryIcon';

export const ArrowUp = registryIcon(fromLucide(ArrowUpShape));
