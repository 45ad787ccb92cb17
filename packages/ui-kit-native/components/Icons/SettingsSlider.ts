import SlidersHorizontalShape from 'lucide-react-native/icons/sliders-horizontal';
import { fromLucide, registryIcon } from './registryIcon';

export const SettingsSlider = registryIcon(fromLucide(SlidersHorizontalShape));
