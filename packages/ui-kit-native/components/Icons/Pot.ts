import PiggyBankShape from 'lucide-react-native/icons/piggy-bank';
import { fromLucide, registryIcon } from './registryIcon';

export const Pot = registryIcon(fromLucide(PiggyBankShape));
