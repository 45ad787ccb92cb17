import MailShape from 'lucide-react-native/icons/mail';
import { fromLucide, registryIcon } from './registryIcon';

export const Email = registryIcon(fromLucide(MailShape));
