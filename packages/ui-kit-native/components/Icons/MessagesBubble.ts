import MessagesSquareShape from 'lucide-react-native/icons/messages-square';
import { fromLucide, registryIcon } from './registryIcon';

export const MessagesBubble = registryIcon(fromLucide(MessagesSquareShape));
