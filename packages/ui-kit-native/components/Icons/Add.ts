import PlusShape from 'lucide-react-native/icons/plus';
import { fromLucide, registryIcon } from './registryIcon';

export const Add = registryIcon(fromLucide(PlusShape));
