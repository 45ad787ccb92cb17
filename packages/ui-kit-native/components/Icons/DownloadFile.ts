import FileDownShape from 'lucide-react-native/icons/file-down';
import { fromLucide, registryIcon } from './registryIcon';

export const DownloadFile = registryIcon(fromLucide(FileDownShape));
