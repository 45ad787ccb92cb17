import TrashShape from 'lucide-react-native/icons/trash';
import { fromLucide, registryIcon } from './registryIcon';

export const TrashBin = registryIcon(fromLucide(TrashShape));
