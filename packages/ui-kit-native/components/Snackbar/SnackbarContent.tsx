import type { ReactNode } from 'react';
import { Content } from '../Content';
import { Failed } from '../Icons/Failed';
import { Question } from '../Icons/Question';
import { Success } from '../Icons/Success';
import { Warning } from '../Icons/Warning';
import { LinearLayout } from '../LinearLayout';
import { Paper } from '../Paper';
import type { ColorName } from '../tokens/Colors';
import { Typography } from '../Typography';

export type SnackbarVariant = 'INFO' | 'WARNING' | 'ERROR' | 'SUCCESS' | 'SUCCESSV2';

const backgroundColors: Record<SnackbarVariant, ColorName> = {
  INFO: 'primaryBlack',
  WARNING: 'warning',
  ERROR: 'error',
  SUCCESS: 'success',
  SUCCESSV2: 'darkGreen',
};

const foregroundColors: Record<SnackbarVariant, ColorName> = {
  INFO: 'white',
  WARNING: 'text',
  ERROR: 'white',
  SUCCESS: 'white',
  SUCCESSV2: 'white',
};

const icons: Partial<Record<SnackbarVariant, ReactNode>> = {
  INFO: <Question color="white" />,
  WARNING: <Warning color="text" />,
  ERROR: <Failed color="white" />,
  SUCCESS: <Success color="white" />,
};

type SnackbarContentProps = { title: string; description?: string; variant: SnackbarVariant };

export function SnackbarContent({ title, description, variant }: SnackbarContentProps) {
  const foreground = foregroundColors[variant];
  const icon = icons[variant];
  return (
    <Content leftSpacing={40} rightSpacing={40}>
      <Paper
        background={backgroundColors[variant]}
        spacing={12}
        borderRadius={8}
        flexDirection="row"
        alignItems="center"
      >
        <Content rightSpacing={icon ? 8 : 0}>{icon}</Content>
        <LinearLayout direction="column" flex={1} gap={4}>
          <Typography.SmallBody fontWeight={variant === 'SUCCESSV2' ? 'regular' : 'bold'} foreground={foreground}>
            {title}
          </Typography.SmallBody>
          {Boolean(description) && <Typography.SmallBody foreground={foreground}>{description}</Typography.SmallBody>}
        </LinearLayout>
      </Paper>
    </Content>
  );
}
