import SettingsShape from 'lucide-react-native/icons/settings';
import { fromLucide, registryIcon } from './registryIcon';

export const Settings = registryIcon(fromLucide(SettingsShape));
