import SofaShape from 'lucide-react-native/icons/sofa';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionHousehold = registryIcon(fromLucide(SofaShape));
