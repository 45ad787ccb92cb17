import BotShape from 'lucide-react-native/icons/bot';
import { fromLucide, registryIcon } from './registryIcon';

export const Bot = registryIcon(fromLucide(BotShape));
