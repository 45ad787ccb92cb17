import GiftShape from 'lucide-react-native/icons/gift';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionGift = registryIcon(fromLucide(GiftShape));
