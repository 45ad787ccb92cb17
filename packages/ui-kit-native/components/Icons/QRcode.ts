import QrCodeShape from 'lucide-react-native/icons/qr-code';
import { fromLucide, registryIcon } from './registryIcon';

export const QRcode = registryIcon(fromLucide(QrCodeShape));
