import { type ReactNode, useId } from 'react';
import { Pressable, type ViewStyle } from 'react-native';
import { Checkbox } from './Checkbox';
import { Content } from './Content';
import { Typography } from './Typography';

type ConfirmProps = Pick<ViewStyle, 'alignItems' | 'justifyContent'> & {
  children?: ReactNode;
  value?: boolean;
  onChange?: (value: boolean) => void;
  padding?: number;
  size?: number;
  disabled?: boolean;
};

/** A checkbox with its text; a press anywhere on the row counts. */
export function Confirm({
  children,
  value = false,
  onChange,
  padding,
  size,
  alignItems,
  justifyContent,
  disabled = false,
}: ConfirmProps) {
  const textId = useId();
  const toggle = () => onChange?.(!value);
  // The row itself isn't there for screen readers, which would hide links in the text.
  return (
    <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={toggle}>
      <Content flexDirection="row" alignItems={alignItems} justifyContent={justifyContent}>
        <Content topMargin={4}>
          <Checkbox
            checked={value}
            padding={padding}
            size={size}
            disabled={disabled}
            aria-labelledby={textId}
            accessibilityLabel={typeof children === 'string' ? children : undefined}
            onPress={toggle}
          />
        </Content>
        <Content flex={1} leftMargin={16} topMargin={padding ?? 0} nativeID={textId}>
          {typeof children === 'string' ? <Typography.SmallBody>{children}</Typography.SmallBody> : children}
        </Content>
      </Content>
    </Pressable>
  );
}
