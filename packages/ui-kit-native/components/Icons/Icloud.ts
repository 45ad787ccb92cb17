import CloudUploadShape from 'lucide-react-native/icons/cloud-upload';
import { fromLucide, registryIcon } from './registryIcon';

export const Icloud = registryIcon(fromLucide(CloudUploadShape));
