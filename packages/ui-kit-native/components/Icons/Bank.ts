import LandmarkShape from 'lucide-react-native/icons/landmark';
import { fromLucide, registryIcon } from './registryIcon';

export const Bank = registryIcon(fromLucide(LandmarkShape));
