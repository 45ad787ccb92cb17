import BookOpenShape from 'lucide-react-native/icons/book-open';
import { fromLucide, registryIcon } from './registryIcon';

export const Learning = registryIcon(fromLucide(BookOpenShape));
