import TextPenShape from 'lucide-react-native/icons/text-pen';
import { fromLucide, registryIcon } from './registryIcon';

export const ListEdit = registryIcon(fromLucide(TextPenShape));
