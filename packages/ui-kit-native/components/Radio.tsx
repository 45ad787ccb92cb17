import { Pressable, type PressableProps, View } from 'react-native';
import { type ColorName, Colors } from './tokens/Colors';

/** Diameters of a radio button's ring. */
export enum RadioButtonSize {
  small = 20,
  medium = 24,
  large = 28,
}

type RadioProps = Pick<PressableProps, 'onPress' | 'testID' | 'accessibilityLabel'> & {
  checked?: boolean;
  disabled?: boolean;
  foreground?: ColorName;
  inactiveBackground?: ColorName;
  padding?: number;
  size?: number;
};

/** A round radio button. Without an `onPress` it only shows the state of its row. */
export function Radio({
  checked = false,
  disabled = false,
  foreground = 'primaryGreen',
  inactiveBackground = 'white',
  padding,
  size,
  onPress,
  ...pressableProps
}: RadioProps) {
  const color = Colors.get(disabled ? 'primaryGrey' : foreground);
  const diameter = size || 18;
  const dot = size ? size - 10 : 10;
  const ring = (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: diameter,
        height: diameter,
        borderWidth: 2,
        borderRadius: 50,
        borderColor: color,
        backgroundColor: Colors.get(inactiveBackground),
      }}
    >
      {checked && <View style={{ width: dot, height: dot, borderRadius: 50, backgroundColor: color }} />}
    </View>
  );
  const area = { alignItems: 'center', justifyContent: 'center', padding: padding || 10 } as const;
  if (!onPress) return <View style={area}>{ring}</View>;
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      aria-live="polite"
      disabled={disabled}
      hitSlop={Math.max(0, 22 - diameter / 2 - area.padding)}
      onPress={onPress}
      style={({ pressed }) => [area, { opacity: pressed ? 0.2 : 1 }]}
      {...pressableProps}
    >
      {ring}
    </Pressable>
  );
}
