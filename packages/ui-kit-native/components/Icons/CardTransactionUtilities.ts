import LightbulbShape from 'lucide-react-native/icons/lightbulb';
import { fromLucide, registryIcon } from './registryIcon';

export const CardTransactionUtilities = registryIcon(fromLucide(LightbulbShape));
