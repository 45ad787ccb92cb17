import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';

/** Covers its parent while something loads, with the content in the middle. */
export function FullScreen({ backgroundColor, children }: PropsWithChildren<{ backgroundColor?: string }>) {
  const { formatMessage } = useIntl();
  return (
    <View
      role="progressbar"
      aria-label={formatMessage({ id: 'iFsDVR', defaultMessage: 'Loading' })}
      style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center', backgroundColor }]}
    >
      {children}
    </View>
  );
}
