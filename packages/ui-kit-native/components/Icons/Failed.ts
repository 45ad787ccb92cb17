import CircleXShape from 'lucide-react-native/icons/circle-x';
import { fromLucide, registryIcon } from './registryIcon';

export const Failed = registryIcon(fromLucide(CircleXShape));
