import { Animated } from 'react-native';
import { Content, type ContentProps } from '../Content';
import { getStatusBarHeight } from './getStatusBarHeight';

export type PageStatusBarProps = Omit<ContentProps, 'style'> & {
  animatedBackgroundColor?: Animated.AnimatedInterpolation<string>;
};

/** A strip as high as the status bar. */
export function PageStatusBar({
  animatedBackgroundColor,
  background,
  backgroundAlpha,
  ...viewProps
}: PageStatusBarProps) {
  const height = getStatusBarHeight();
  return animatedBackgroundColor ? (
    <Animated.View {...viewProps} style={{ height, backgroundColor: animatedBackgroundColor }} />
  ) : (
    <Content {...viewProps} background={background} backgroundAlpha={backgroundAlpha} height={height} />
  );
}
