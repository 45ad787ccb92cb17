import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Pressable,
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  View,
} from 'react-native';
import { getTestSelector } from './getTestSelector';
import type { LegacyIconProps } from './legacyIcons/legacyIcon';
import { useTheme } from './theme/ThemeProvider';
import { Touchable } from './Touchable';
import { Typography } from './Typography';

export type TextInputProps = NativeTextInputProps & {
  label?: string;
  helperText?: string;
  error?: ReactNode;
  disabled?: boolean;
  textTestID?: string;
  innerRef?: Ref<NativeTextInput>;
  trailingIcon?: ComponentType<LegacyIconProps>;
  trailingIconLabel?: string;
  onTrailingIconPress?: () => void;
};

/** The kit's form field: a label, a box and the lines under it. */
export function TextInput({
  label,
  helperText,
  error,
  disabled = false,
  textTestID,
  innerRef,
  trailingIcon: TrailingIcon,
  trailingIconLabel,
  onTrailingIconPress,
  onFocus,
  onBlur,
  style,
  ...inputProps
}: TextInputProps) {
  const { palette } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<NativeTextInput>(null);
  useImperativeHandle(innerRef, () => field.current as NativeTextInput);
  const focus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };
  const blur = (event: BlurEvent) => {
    setIsFocused(false);
    onBlur?.(event);
  };
  return (
    <Pressable accessible={false} onPress={() => field.current?.focus()}>
      {label && (
        <View style={{ marginBottom: 8, opacity: disabled ? 0.5 : 1 }}>
          <Typography.TextInput.Label>{label}</Typography.TextInput.Label>
        </View>
      )}
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          minHeight: 54,
          paddingHorizontal: 12,
          borderWidth: 1,
          borderRadius: 4,
          borderColor: error ? palette.get('error') : 'transparent',
          backgroundColor: isFocused ? '#ffffff' : 'rgba(140, 140, 162, 0.1)',
        }}
      >
        <NativeTextInput
          accessibilityLabel={label}
          selectionColor={palette.get('primaryGreen')}
          placeholderTextColor={palette.getWithAlpha('primaryBlack', 0.2)}
          keyboardAppearance="light"
          editable={!disabled}
          {...inputProps}
          {...getTestSelector(textTestID)}
          ref={field}
          onFocus={focus}
          onBlur={blur}
          style={[
            Typography.BodyPreset,
            {
              flex: 1,
              minHeight: 24,
              lineHeight: 20,
              padding: 0,
              color: palette.getWithAlpha('text', disabled ? 0.5 : 1),
            },
            { outlineWidth: 0 },
            style,
          ]}
        />
        {TrailingIcon && (
          <Touchable accessibilityLabel={trailingIconLabel} onPress={onTrailingIconPress} hitSlop={10} leftMargin={8}>
            <TrailingIcon foreground="text" />
          </Touchable>
        )}
      </View>
      {helperText && !error && (
        <View style={{ marginTop: 4 }}>
          <Typography.TextInput.HelperText foreground="subtitleText">{helperText}</Typography.TextInput.HelperText>
        </View>
      )}
      {error && (
        <View accessibilityLiveRegion="polite" style={{ marginTop: 4 }}>
          <Typography.TextInput.HelperText foreground="error">{error}</Typography.TextInput.HelperText>
        </View>
      )}
    </Pressable>
  );
}
