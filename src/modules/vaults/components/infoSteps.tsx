import type { ComponentProps } from 'react';
import { CreateVaultLayout } from './CreateVaultLayout';
import { InfoScreenWithCenteredImageAndText, InfoScreenWithLeftTextAndImage } from './infoScreens';

type ScreenEvent = { screenEvent?: string };

export const CenteredStep = ({
  screenEvent,
  ...texts
}: ComponentProps<typeof InfoScreenWithCenteredImageAndText> & ScreenEvent) => (
  <CreateVaultLayout screenEvent={screenEvent}>
    <InfoScreenWithCenteredImageAndText {...texts} />
  </CreateVaultLayout>
);

export const SheetStep = ({
  screenEvent,
  ...texts
}: ComponentProps<typeof InfoScreenWithLeftTextAndImage> & ScreenEvent) => (
  <CreateVaultLayout screenEvent={screenEvent}>
    <InfoScreenWithLeftTextAndImage {...texts} />
  </CreateVaultLayout>
);
