import ShoppingBasketShape from 'lucide-react-native/icons/shopping-basket';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionGroceries = registryIcon(fromLucide(ShoppingBasketShape));
