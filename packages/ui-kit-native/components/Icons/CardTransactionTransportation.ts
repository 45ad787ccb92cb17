import BusShape from 'lucide-react-native/icons/bus';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionTransportation = registryIcon(fromLucide(BusShape));
