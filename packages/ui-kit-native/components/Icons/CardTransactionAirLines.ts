import PlaneShape from 'lucide-react-native/icons/plane';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionAirLines = registryIcon(fromLucide(PlaneShape));
