import XShape from 'lucide-react-native/icons/x';
import { fromLucide, registryIcon } from './registryIcon';

export const FailedCross = registryIcon(fromLucide(XShape));
