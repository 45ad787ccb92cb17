import ArrowLeftRightShape from 'lucide-react-native/icons/arrow-left-right';
import { fromLucide, registryIcon } from './registryIcon';

export const TransferHorizontal = registryIcon(fromLucide(ArrowLeftRightShape));
