import { ActivityIndicator as NativeIndicator, type ActivityIndicatorProps, Platform } from 'react-native';
import { type ColorName, Colors } from './tokens/Colors';

type Props = ActivityIndicatorProps & { foreground?: ColorName; foregroundAlpha?: number; size?: 'small' | number };

export const ActivityIndicator = ({ foreground = 'text', foregroundAlpha = 1, size, ...indicatorProps }: Props) => (
  <NativeIndicator
    size={size || (Platform.OS === 'android' ? 32 : 'small')}
    color={Colors.getWithAlpha(foreground, foregroundAlpha)}
    testID="activityIndicator"
    {...indicatorProps}
  />
);
