import { View, type ViewProps } from 'react-native';

/** Space above and below its children, or, without any, a gap between its neighbours. */
export const Padding = ({ paddingVertical, ...viewProps }: ViewProps & { paddingVertical?: number }) => (
  <View {...viewProps} style={{ paddingVertical }} />
);
