import TrendingUpShape from 'lucide-react-native/icons/trending-up';
import { fromLucide, registryIcon } from './registryIcon';

export const Invest = registryIcon(fromLucide(TrendingUpShape));
