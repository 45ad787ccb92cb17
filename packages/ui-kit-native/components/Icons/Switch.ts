import RepeatShape from 'lucide-react-native/icons/repeat';
import { fromLucide, registryIcon } from './registryIcon';

export const Switch = registryIcon(fromLucide(RepeatShape));
