import HandCoinsShape from 'lucide-react-native/icons/hand-coins';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionSalary = registryIcon(fromLucide(HandCoinsShape));
