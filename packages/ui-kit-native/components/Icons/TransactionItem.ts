import ReceiptTextShape from 'lucide-react-native/icons/receipt-text';
import { fromLucide, registryIcon } from './registryIcon';

export const TransactionItem = registryIcon(fromLucide(ReceiptTextShape));
