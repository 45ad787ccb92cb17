import { type PropsWithChildren, useEffect } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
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

/** Read out by screen readers as soon as it shows. */
export function ErrorMessage({ children, ...textProps }: TypographyProps) {
  useEffect(() => {
    // iOS knows no live regions.
    if (Platform.OS === 'ios' && typeof children === 'string') AccessibilityInfo.announceForAccessibility(children);
  }, [children]);
  return (
    <View accessibilityLiveRegion="polite" role="alert">
      <HelperText {...textProps} foreground="error">
        {children}
      </HelperText>
    </View>
  );
}
