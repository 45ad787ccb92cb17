import LaptopShape from 'lucide-react-native/icons/laptop';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionTechnology = registryIcon(fromLucide(LaptopShape));
