import GaugeShape from 'lucide-react-native/icons/gauge';
import { fromLucide, registryIcon } from './registryIcon';

export const Limits = registryIcon(fromLucide(GaugeShape));
