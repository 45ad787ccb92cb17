import GraduationCapShape from 'lucide-react-native/icons/graduation-cap';
import { fromLucide, registryIcon } from './registryIcon';

export const Learn = registryIcon(fromLucide(GraduationCapShape));
