import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The system's navigation bar at the bottom of the screen. Can be asked at any time, also while modules load. */
export const getBottomNavHeight = () => initialWindowMetrics?.insets.bottom ?? 0;
