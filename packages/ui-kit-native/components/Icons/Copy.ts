import CopyShape from 'lucide-react-native/icons/copy';
import { fromLucide, registryIcon } from './registryIcon';

export const Copy = registryIcon(fromLucide(CopyShape));
