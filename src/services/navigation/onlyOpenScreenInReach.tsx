import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { outOfReach } from '@kit/OverlayHost';

function ReachableInFront({ children }: PropsWithChildren) {
  return (
    <View style={{ flex: 1 }} {...outOfReach(!useIsFocused())}>
      {children}
    </View>
  );
}

/**
 * A navigator's `screenLayout`, for those that in the browser leave the screens behind the open one within reach of the
 * keyboard.
 */
export const onlyOpenScreenInReach = ({ children }: PropsWithChildren) => (
  <ReachableInFront>{children}</ReachableInFront>
);
