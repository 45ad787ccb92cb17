import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';
import { Typography } from '@kit/Typography';
import { RequestPushNotificationsModal } from '@/services/push/RequestPushNotificationsModal';

type InfoScreenProps = {
  visual: ReactNode;
  headlineText: string;
  subtitleText?: string;
  ctaText?: string;
  onCtaPress?: () => void;
  showPushNotification?: boolean;
};

export const InfoScreen = ({
  visual,
  headlineText,
  subtitleText,
  ctaText,
  onCtaPress,
  showPushNotification,
}: InfoScreenProps) => (
  <Page background="backgroundLight">
    <Content.WithCTA
      callToAction={ctaText && onCtaPress && <Button onPress={onCtaPress}>{ctaText}</Button>}
      contentProps={{ windowHorizontalInset: true }}
    >
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: 8 }}>
        <View style={{ alignItems: 'center', paddingBottom: 24 }}>{visual}</View>
        <Typography.Header4 textAlign="center">{headlineText}</Typography.Header4>
        {subtitleText && <Typography.SmallBody textAlign="center">{subtitleText}</Typography.SmallBody>}
      </ScrollView>
    </Content.WithCTA>
    {showPushNotification && <RequestPushNotificationsModal isRequestWithinOnboarding />}
  </Page>
);
