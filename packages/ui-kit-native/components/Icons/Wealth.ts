import ChartPieShape from 'lucide-react-native/icons/chart-pie';
import { fromLucide, registryIcon } from './registryIcon';

export const Wealth = registryIcon(fromLucide(ChartPieShape));
