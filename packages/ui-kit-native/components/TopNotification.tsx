import type { ReactNode } from 'react';
import { Content } from './Content';
import { WarningCircle } from './Icons/WarningCircle';
import type { ColorName } from './tokens/Colors';
import { Typography } from './Typography';

type TopNotificationProps = { message: string; background?: ColorName; backgroundAlpha?: number; icon?: ReactNode };

/** A notice across the full width of the screen. */
export const TopNotification = ({
  message,
  background = 'error',
  backgroundAlpha = 0.5,
  icon = <WarningCircle color="primaryBlack" size="L" />,
}: TopNotificationProps) => (
  <Content
    flexDirection="row"
    alignItems="center"
    spacing={24}
    windowHorizontalInset
    background={background}
    backgroundAlpha={backgroundAlpha}
  >
    <Content rightSpacing={4}>{icon}</Content>
    <Content flexShrink={1} leftSpacing={12} rightSpacing={36}>
      <Typography.Body>{message}</Typography.Body>
    </Content>
  </Content>
);
