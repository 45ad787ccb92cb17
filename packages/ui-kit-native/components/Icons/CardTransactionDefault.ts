import ShoppingBagShape from 'lucide-react-native/icons/shopping-bag';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionDefault = registryIcon(fromLucide(ShoppingBagShape));
