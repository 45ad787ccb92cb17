import BanknoteArrowDownShape from 'lucide-react-native/icons/banknote-arrow-down';
import { fromLucide, registryIcon } from './registryIcon';

export const Salary = registryIcon(fromLucide(BanknoteArrowDownShape));
