import PercentShape from 'lucide-react-native/icons/percent';
import { fromLucide, registryIcon } from './registryIcon';

export const Percentage = registryIcon(fromLucide(PercentShape));
