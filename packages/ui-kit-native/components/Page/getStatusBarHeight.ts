import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Can be asked at any time, also while modules load. */
export const getStatusBarHeight = () => initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0;
