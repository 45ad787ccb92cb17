import CreditCardPlusShape from 'lucide-react-native/icons/credit-card-plus';
import { fromLucide, registryIcon } from './registryIcon';

export const OrderCard = registryIcon(fromLucide(CreditCardPlusShape));
