import PencilShape from 'lucide-react-native/icons/pencil';
import { fromLucide, registryIcon } from './registryIcon';

export const Edit = registryIcon(fromLucide(PencilShape));
