import ExternalLinkShape from 'lucide-react-native/icons/external-link';
import { fromLucide, registryIcon } from './registryIcon';

export const Expand = registryIcon(fromLucide(ExternalLinkShape));
