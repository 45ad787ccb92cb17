import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { FullScreen } from './animations/FullScreen';
import { Content } from './Content';
import { FullScreenLottieTavoLogo } from './FullScreenLottieTavoLogo';
import { LottieBanana } from './LottieBanana';
import { LottieCat } from './LottieCat';
import { LottieFlower } from './LottieFlower';
import { LottieLoading } from './LottieLoading';
import { LottieMuscleArm } from './LottieMuscleArm';
import { LottieOrbit } from './LottieOrbit';
import { useTheme } from './theme/ThemeProvider';
import { Typography } from './Typography';

export const FullScreenLoadingVariant = {
  BANANA: 'banana',
  TAVO_LOGO: 'tavo_logo',
  CAT: 'cat',
  MUSCLE_ARM: 'muscle_arm',
  FLOWER: 'flower',
  DOT: 'dot',
  ORBIT: 'orbit',
} as const;
export type FullScreenLoadingVariant = (typeof FullScreenLoadingVariant)[keyof typeof FullScreenLoadingVariant];

const players: Partial<Record<FullScreenLoadingVariant, ComponentType>> = {
  banana: LottieBanana,
  cat: LottieCat,
  muscle_arm: LottieMuscleArm,
  flower: LottieFlower,
  dot: LottieLoading,
  orbit: LottieOrbit,
};

type FullScreenCorvaneLoadingProps = {
  variant?: FullScreenLoadingVariant;
  message?: string;
  subTitle?: string;
  cta?: ReactNode;
};

export function FullScreenCorvaneLoading({
  variant = FullScreenLoadingVariant.BANANA,
  message,
  subTitle,
  cta,
}: FullScreenCorvaneLoadingProps) {
  const { palette } = useTheme();
  if (variant === FullScreenLoadingVariant.TAVO_LOGO) return <FullScreenLottieTavoLogo />;
  const Player = players[variant];
  const isBanana = variant === FullScreenLoadingVariant.BANANA;
  const firstText = message || (isBanana && 'Ring Ring Ring...');
  const secondText = subTitle || (isBanana && 'BANANA PHONE!');
  return (
    <FullScreen backgroundColor={palette.get('backgroundLight')}>
      <View style={{ width: '100%', alignItems: 'center', marginBottom: 40 }}>{Player && <Player />}</View>
      {firstText && (
        <Content leftSpacing={64} rightSpacing={64}>
          <Typography.Body textAlign="center">{firstText}</Typography.Body>
        </Content>
      )}
      {secondText && (
        <Content spacing={64} topSpacing={24}>
          <Typography.Body textAlign="center">{secondText}</Typography.Body>
        </Content>
      )}
      {cta && (
        <Content position="absolute" bottom={24} width="100%" spacing={24} bottomSpacing={0}>
          {cta}
        </Content>
      )}
    </FullScreen>
  );
}
