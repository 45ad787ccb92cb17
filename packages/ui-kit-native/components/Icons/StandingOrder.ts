import CalendarSyncShape from 'lucide-react-native/icons/calendar-sync';
import { fromLucide, registryIcon } from './registryIcon';

export const StandingOrder = registryIcon(fromLucide(CalendarSyncShape));
