import CirclePercentShape from 'lucide-react-native/icons/circle-percent';
import { fromLucide, registryIcon } from './registryIcon';

export const InterestTransaction = registryIcon(fromLucide(CirclePercentShape));
