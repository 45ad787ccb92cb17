import StoreShape from 'lucide-react-native/icons/store';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionRetail = registryIcon(fromLucide(StoreShape));
