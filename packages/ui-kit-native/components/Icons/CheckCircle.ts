import CircleCheckShape from 'lucide-react-native/icons/circle-check';
import { fromLucide, registryIcon } from './registryIcon';

export const CheckCircle = registryIcon(fromLucide(CircleCheckShape));
