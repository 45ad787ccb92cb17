import QrCodeShape from 'lucide-react-native/icons/qr-code';
import { fromLucide, registryIcon } from './registryIcon';

export const QR = registryIcon(fromLucide(QrCodeShape));
