import CalendarShape from 'lucide-react-native/icons/calendar';
import { fromLucide, registryIcon } from './registryIcon';

export const Calendar = registryIcon(fromLucide(CalendarShape));
