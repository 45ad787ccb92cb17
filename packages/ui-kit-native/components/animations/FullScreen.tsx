import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers its parent and shows its content in the middle. */
export const FullScreen = ({ backgroundColor, children }: PropsWithChildren<{ backgroundColor?: string }>) => (
  <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center', backgroundColor }]}>
    {children}
  </View>
);
