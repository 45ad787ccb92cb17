import LogOutShape from 'lucide-react-native/icons/log-out';
import { fromLucide, registryIcon } from './registryIcon';

export const Logout = registryIcon(fromLucide(LogOutShape));
