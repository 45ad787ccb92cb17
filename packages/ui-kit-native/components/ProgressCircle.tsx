import { useIntl } from 'react-intl';
import { View, type ViewProps } from 'react-native';
import { Arc } from './ProgressCircle/Arc';
import { type ColorName, Colors } from './tokens/Colors';

export type ProgressCircleProps = ViewProps & { size?: number; foreground?: ColorName; foregroundAlpha?: number };

/** `progress` runs from 0 to 1. */
export function ProgressCircle({
  size = 40,
  progress = 0,
  foreground = 'darkBlue',
  foregroundAlpha = 1,
  style,
  ...viewProps
}: ProgressCircleProps & { progress?: number }) {
  const { formatMessage } = useIntl();
  const share = Math.min(1, Math.max(0, progress));
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={formatMessage({ id: 'sIMS7i', defaultMessage: 'Progress' })}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
      {...viewProps}
      style={[{ width: size, height: size }, style]}
    >
      <Arc size={size} color={Colors.getWithAlpha(foreground, foregroundAlpha)} share={share} />
    </View>
  );
}
