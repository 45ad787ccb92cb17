import HistoryShape from 'lucide-react-native/icons/history';
import { fromLucide, registryIcon } from './registryIcon';

export const TransactionHistory = registryIcon(fromLucide(HistoryShape));
