import PhoneCallShape from 'lucide-react-native/icons/phone-call';
import { fromLucide, registryIcon } from './registryIcon';

export const PhoneRing = registryIcon(fromLucide(PhoneCallShape));
