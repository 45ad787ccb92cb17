import CheckShape from 'lucide-react-native/icons/check';
import { fromLucide, registryIcon } from './registryIcon';

export const CheckMark = registryIcon(fromLucide(CheckShape));
