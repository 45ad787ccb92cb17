import CloudShape from 'lucide-react-native/icons/cloud';
import { fromLucide, registryIcon } from './registryIcon';

export const Cloud = registryIcon(fromLucide(CloudShape));
