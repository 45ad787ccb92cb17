import FileCheckShape from 'lucide-react-native/icons/file-check';
import { fromLucide, registryIcon } from './registryIcon';

export const FileComplete = registryIcon(fromLucide(FileCheckShape));
