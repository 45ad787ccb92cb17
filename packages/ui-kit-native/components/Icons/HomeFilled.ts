import HouseShape from 'lucide-react-native/icons/house';
import { fromLucide, registryIcon } from './registryIcon';

export const HomeFilled = registryIcon(fromLucide(HouseShape, { isFilled: true }));
