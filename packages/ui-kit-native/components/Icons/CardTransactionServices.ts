import WrenchShape from 'lucide-react-native/icons/wrench';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionServices = registryIcon(fromLucide(WrenchShape));
