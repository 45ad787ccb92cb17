import CircleXShape from 'lucide-react-native/icons/circle-x';
import { fromLucide, registryIcon } from './registryIcon';

export const FailedCircle = registryIcon(fromLucide(CircleXShape));
