import CircleArrowUpShape from 'lucide-react-native/icons/circle-arrow-up';
import { fromLucide, registryIcon } from './registryIcon';

export const WithdrawalTransaction = registryIcon(fromLucide(CircleArrowUpShape));
