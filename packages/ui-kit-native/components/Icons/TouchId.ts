import FingerprintPatternShape from 'lucide-react-native/icons/fingerprint-pattern';
import { fromLucide, registryIcon } from './registryIcon';

export const TouchId = registryIcon(fromLucide(FingerprintPatternShape));
