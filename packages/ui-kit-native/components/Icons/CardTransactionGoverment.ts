import ScaleShape from 'lucide-react-native/icons/scale';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionGoverment = registryIcon(fromLucide(ScaleShape));
