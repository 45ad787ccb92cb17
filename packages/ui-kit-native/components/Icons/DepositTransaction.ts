import CircleArrowDownShape from 'lucide-react-native/icons/circle-arrow-down';
import { fromLucide, registryIcon } from './registryIcon';

export const DepositTransaction = registryIcon(fromLucide(CircleArrowDownShape));
