import InfoShape from 'lucide-react-native/icons/info';
import { fromLucide, registryIcon } from './registryIcon';

export const InformationCircle = registryIcon(fromLucide(InfoShape));
