import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '../Typography';

type LabelProps = Omit<ComponentProps<typeof Typography.TextInput.Label>, 'children'> & {
  disabled?: boolean;
  /** A text, or an element that keeps its own look. */
  children: ReactNode;
};

/** The label above a field's box. */
export const Label = ({ disabled, children, ...textProps }: LabelProps) => (
  <View style={{ width: '100%', marginBottom: 8, opacity: disabled ? 0.5 : 1 }}>
    {typeof children === 'string' ? (
      <Typography.TextInput.Label {...textProps}>{children}</Typography.TextInput.Label>
    ) : (
      children
    )}
  </View>
);
