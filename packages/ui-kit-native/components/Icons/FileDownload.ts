import FileDownShape from 'lucide-react-native/icons/file-down';
import { fromLucide, registryIcon } from './registryIcon';

export const FileDownload = registryIcon(fromLucide(FileDownShape));
