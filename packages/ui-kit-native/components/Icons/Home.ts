import HouseShape from 'lucide-react-native/icons/house';
import { fromLucide, registryIcon } from './registryIcon';

export const Home = registryIcon(fromLucide(HouseShape));
