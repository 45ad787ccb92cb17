import XShape from 'lucide-react-native/icons/x';
import { fromLucide, registryIcon } from './registryIcon';

export const Failed = registryIcon(fromLucide(XShape));
