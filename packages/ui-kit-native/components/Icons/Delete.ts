import Trash2Shape from 'lucide-react-native/icons/trash-2';
import { fromLucide, registryIcon } from './registryIcon';

export const Delete = registryIcon(fromLucide(Trash2Shape));
