import ArchiveShape from 'lucide-react-native/icons/archive';
import { fromLucide, registryIcon } from './registryIcon';

export const Archive = registryIcon(fromLucide(ArchiveShape));
