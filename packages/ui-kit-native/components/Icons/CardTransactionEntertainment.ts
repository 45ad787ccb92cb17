import ClapperboardShape from 'lucide-react-native/icons/clapperboard';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionEntertainment = registryIcon(fromLucide(ClapperboardShape));
