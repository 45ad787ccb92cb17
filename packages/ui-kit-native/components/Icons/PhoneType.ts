import SmartphoneShape from 'lucide-react-native/icons/smartphone';
import { fromLucide, registryIcon } from './registryIcon';

export const PhoneType = registryIcon(fromLucide(SmartphoneShape));
