import MinusShape from 'lucide-react-native/icons/minus';
import { fromLucide, registryIcon } from './registryIcon';

export const Remove = registryIcon(fromLucide(MinusShape));
