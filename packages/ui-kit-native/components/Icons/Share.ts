import ShareShape from 'lucide-react-native/icons/share';
import { fromLucide, registryIcon } from './registryIcon';

export const Share = registryIcon(fromLucide(ShareShape));
