import HeadsetShape from 'lucide-react-native/icons/headset';
import { fromLucide, registryIcon } from './registryIcon';

export const HeadphonesCustomerSupport = registryIcon(fromLucide(HeadsetShape));
