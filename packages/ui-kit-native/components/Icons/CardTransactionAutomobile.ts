import CarShape from 'lucide-react-native/icons/car';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionAutomobile = registryIcon(fromLucide(CarShape));
