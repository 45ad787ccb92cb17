import LayoutGridShape from 'lucide-react-native/icons/layout-grid';
import { fromLucide, registryIcon } from './registryIcon';

export const Category = registryIcon(fromLucide(LayoutGridShape));
