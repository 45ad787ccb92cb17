import FileTextShape from 'lucide-react-native/icons/file-text';
import { fromLucide, registryIcon } from './registryIcon';

export const Document = registryIcon(fromLucide(FileTextShape));
