import PillShape from 'lucide-react-native/icons/pill';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionPharmacy = registryIcon(fromLucide(PillShape));
