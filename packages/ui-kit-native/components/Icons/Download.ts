import DownloadShape from 'lucide-react-native/icons/download';
import { fromLucide, registryIcon } from './registryIcon';

export const Download = registryIcon(fromLucide(DownloadShape));
