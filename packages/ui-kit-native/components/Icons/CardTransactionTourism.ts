import LuggageShape from 'lucide-react-native/icons/luggage';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionTourism = registryIcon(fromLucide(LuggageShape));
