import { useIntl } from 'react-intl';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { type ColorName, Colors } from './tokens/Colors';

const radii = { square: 0, rounded: 50 };

export type ProgressBarProps = Omit<ViewProps, 'style'> & {
  /** From 0 to 1. */
  progress?: number;
  type?: keyof typeof radii;
  foreground?: ColorName;
  style?: StyleProp<ViewStyle>;
};

export function ProgressBar({
  progress = 0,
  type = 'square',
  foreground = 'primaryGreen',
  style,
  ...viewProps
}: ProgressBarProps) {
  const { formatMessage } = useIntl();
  const borderRadius = radii[type];
  const percent = Math.min(1, Math.max(0, progress)) * 100;
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={formatMessage({ id: 'sIMS7i', defaultMessage: 'Progress' })}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      {...viewProps}
      style={[{ height: 4, borderRadius, backgroundColor: Colors.getWithAlpha(foreground, 0.25) }, style]}
    >
      <View style={{ width: `${percent}%`, height: '100%', borderRadius, backgroundColor: Colors.get(foreground) }} />
    </View>
  );
}
