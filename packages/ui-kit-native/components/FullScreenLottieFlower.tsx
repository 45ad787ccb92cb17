import { FullScreen } from './animations/FullScreen';
import { LottieFlower } from './LottieFlower';
import { useTheme } from './theme/ThemeProvider';

export function FullScreenLottieFlower() {
  const { palette } = useTheme();
  return (
    <FullScreen backgroundColor={palette.get('backgroundLight')}>
      <LottieFlower />
    </FullScreen>
  );
}
