import ListShape from 'lucide-react-native/icons/list';
import { fromLucide, registryIcon } from './registryIcon';

export const ListBullets = registryIcon(fromLucide(ListShape));
