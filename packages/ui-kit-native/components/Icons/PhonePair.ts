import SmartphoneNfcShape from 'lucide-react-native/icons/smartphone-nfc';
import { fromLucide, registryIcon } from './registryIcon';

export const PhonePair = registryIcon(fromLucide(SmartphoneNfcShape));
