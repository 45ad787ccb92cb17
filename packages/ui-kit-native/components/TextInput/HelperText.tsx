import type { PropsWithChildren } from 'react';
import { View, type ViewProps } from 'react-native';
import { Announcement } from '../Announcement';
import { Typography, type TypographyProps } from '../Typography';

/** Holds the lines under an input. */
export const HelperTextContainer = ({
  disabled,
  ...viewProps
}: PropsWithChildren<{ disabled?: boolean }> & ViewProps) => (
  <View {...viewProps} style={{ opacity: disabled ? 0.5 : 1 }} />
);

export const HelperText = ({ foreground = 'subtitleText', ...textProps }: TypographyProps) => (
  <View style={{ width: '100%', marginTop: 4 }}>
    <Typography.TextInput.HelperText foreground={foreground} {...textProps} />
  </View>
);

export const ErrorMessage = ({ children }: { children: string }) => (
  <Announcement text={children}>
    <HelperText foreground="error">{children}</HelperText>
  </Announcement>
);
