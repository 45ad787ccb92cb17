import { Pill } from './Pill';
import { type ColorName, Colors } from './tokens/Colors';
import { Typography } from './Typography';

const sizes = {
  S: { height: 20, paddingHorizontal: 8, Text: Typography.Small },
  L: { height: 24, paddingHorizontal: 9, Text: Typography.SmallBody },
};

type LabelProps = {
  children?: string;
  /** Called only while the label is active. */
  onPress?: () => void;
  size?: keyof typeof sizes;
  isActive?: boolean;
  activeBackground?: ColorName;
  activeForeground?: ColorName;
  disabledBackground?: ColorName;
  disabledForeground?: ColorName;
};

export function Label({
  children,
  onPress,
  size = 'L',
  isActive = false,
  activeBackground = 'primaryGrey',
  activeForeground = 'text',
  disabledBackground = 'primaryBlack',
  disabledForeground = 'white',
}: LabelProps) {
  const { height, paddingHorizontal, Text } = sizes[size];
  const backgroundColor = Colors.get(isActive ? activeBackground : disabledBackground);
  return (
    <Pill
      height={height}
      style={{ paddingHorizontal, borderRadius: height / 2, backgroundColor }}
      onPress={isActive ? onPress : undefined}
    >
      <Text foreground={isActive ? activeForeground : disabledForeground}>{children}</Text>
    </Pill>
  );
}
