import KeyRoundShape from 'lucide-react-native/icons/key-round';
import { fromLucide, registryIcon } from './registryIcon';

export const Key = registryIcon(fromLucide(KeyRoundShape));
