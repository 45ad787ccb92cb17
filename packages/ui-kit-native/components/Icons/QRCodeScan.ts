import ScanQrCodeShape from 'lucide-react-native/icons/scan-qr-code';
import { fromLucide, registryIcon } from './registryIcon';

export const QRCodeScan = registryIcon(fromLucide(ScanQrCodeShape));
