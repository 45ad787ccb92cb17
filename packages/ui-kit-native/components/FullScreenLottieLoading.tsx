import { FullScreen } from './animations/FullScreen';
import { FullScreenCorvaneLoading, FullScreenLoadingVariant } from './FullScreenCorvaneLoading';
import { LottieLoading } from './LottieLoading';
import { useIsRedesign } from './theme/RedesignContext';
import { Colors } from './tokens/Colors';

/** The app's loader over a whole screen. */
export function FullScreenLottieLoading() {
  if (useIsRedesign()) return <FullScreenCorvaneLoading variant={FullScreenLoadingVariant.ORBIT} />;
  return (
    <FullScreen backgroundColor={Colors.get('whitestWhite')}>
      <LottieLoading />
    </FullScreen>
  );
}
