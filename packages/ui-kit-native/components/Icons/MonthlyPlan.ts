import CalendarRangeShape from 'lucide-react-native/icons/calendar-range';
import { fromLucide, registryIcon } from './registryIcon';

export const MonthlyPlan = registryIcon(fromLucide(CalendarRangeShape));
