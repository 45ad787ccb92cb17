import ShirtShape from 'lucide-react-native/icons/shirt';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionClothing = registryIcon(fromLucide(ShirtShape));
