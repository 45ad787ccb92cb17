import ArrowDownUpShape from 'lucide-react-native/icons/arrow-down-up';
import { fromLucide, registryIcon } from './registryIcon';

export const TransferVertical = registryIcon(fromLucide(ArrowDownUpShape));
