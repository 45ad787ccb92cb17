import { Platform } from 'react-native';
import { useIntl } from 'react-intl';
import { ArrowLongLeftIcon } from '../legacyIcons/ArrowLongLeftIcon';
import { type ColorName, Colors } from '../tokens/Colors';
import { Touchable, type TouchableProps } from '../Touchable';

export const headerBackActionSize = 32;

export type HeaderBackActionProps = TouchableProps & { foreground?: ColorName };

export function HeaderBackAction({ disabled, foreground = 'text', ...touchableProps }: HeaderBackActionProps) {
  const { formatMessage } = useIntl();
  const alpha = disabled && Platform.OS === 'android' ? 0.5 : 1;
  return (
    <Touchable
      accessibilityLabel={formatMessage({ id: 'cyR7Kh', defaultMessage: 'Back' })}
      testID="appBarBackAction"
      disabled={disabled}
      foreground={foreground}
      spacing={4}
      margin={-4}
      borderRadius={20}
      hitSlop={2}
      enableRipple
      {...touchableProps}
    >
      <ArrowLongLeftIcon size={headerBackActionSize} color={Colors.getWithAlpha(foreground, alpha)} />
    </Touchable>
  );
}
