import CreditCardShape from 'lucide-react-native/icons/credit-card';
import { fromLucide, registryIcon } from './registryIcon';

export const Card = registryIcon(fromLucide(CreditCardShape));
