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

const looks: Record<SnackbarVariant, { background: ColorName; foreground: ColorName; icon?: ReactNode }> = {
  INFO: { background: 'primaryBlack', foreground: 'white', icon: <Question color="white" /> },
  WARNING: { background: 'warning', foreground: 'text', icon: <Warning color="text" /> },
  ERROR: { background: 'error', foreground: 'white', icon: <Failed color="white" /> },
  SUCCESS: { background: 'success', foreground: 'white', icon: <Success color="white" /> },
  SUCCESSV2: { background: 'darkGreen', foreground: 'white' },
};

type SnackbarContentProps = { title: string; description?: string; variant: SnackbarVariant };

export function SnackbarContent({ title, description, variant }: SnackbarContentProps) {
  const { background, foreground, icon } = looks[variant];
  return (
    <Content leftSpacing={40} rightSpacing={40}>
      <Paper background={background} spacing={12} borderRadius={8} flexDirection="row" alignItems="center">
        <Content rightSpacing={icon ? 8 : 0}>{icon}</Content>
        <LinearLayout direction="column" flex={1} gap={4}>
          <Typography.SmallBody fontWeight={variant === 'SUCCESSV2' ? 'regular' : 'bold'} foreground={foreground}>
            {title}
          </Typography.SmallBody>
          {description && <Typography.SmallBody foreground={foreground}>{description}</Typography.SmallBody>}
        </LinearLayout>
      </Paper>
    </Content>
  );
}
