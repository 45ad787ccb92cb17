import type { ReactNode } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { HeaderBackAction, headerBackActionSize, type HeaderBackActionProps } from './Header/HeaderBackAction';
import { HeaderTitle } from './Header/HeaderTitle';
import { useDimensions } from './layout/dimensions';
import { type ColorName, Colors } from './tokens/Colors';

type HeaderProps = {
  title?: ReactNode;
  onBackPress?: () => void;
  backActionProps?: HeaderBackActionProps;
  rightContent?: ReactNode;
  background?: ColorName;
  backgroundAlpha?: number;
  animatedBackgroundColor?: Animated.AnimatedInterpolation<string>;
  solidStatusBar?: boolean;
};

const sideSlot: ViewStyle = {
  minWidth: headerBackActionSize,
  minHeight: headerBackActionSize,
  alignItems: 'center',
  justifyContent: 'center',
};

/** A back arrow, a centred title and a slot at the right, on top of most screens. */
export function Header({
  title,
  onBackPress,
  backActionProps,
  rightContent,
  background,
  backgroundAlpha = 1,
  animatedBackgroundColor,
}: HeaderProps) {
  const { windowHorizontalInset } = useDimensions();
  const bar: ViewStyle = {
    minHeight: 44, // a title on two lines needs more
    flexDirection: 'row',
    alignItems: 'center',
    zIndex: 10,
    paddingHorizontal: windowHorizontalInset,
    backgroundColor: background ? Colors.getWithAlpha(background, backgroundAlpha) : 'transparent',
  };
  return (
    <Animated.View style={[bar, animatedBackgroundColor && { backgroundColor: animatedBackgroundColor }]}>
      {onBackPress || backActionProps ? (
        <HeaderBackAction onPress={onBackPress} {...backActionProps} />
      ) : (
        <View style={sideSlot} />
      )}
      <View
        testID="appBarTitle"
        style={{
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          paddingVertical: 4,
          paddingHorizontal: 12,
        }}
      >
        <HeaderTitle>{title}</HeaderTitle>
      </View>
      <View style={sideSlot}>{rightContent}</View>
    </Animated.View>
  );
}
