import { useNavigation } from '@react-navigation/native';
import { FormattedMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { EventNames, UIElementEventNames } from '@corvane/constants/events';
import { isMediumDevice, isSmallDevice, isTinyDevice } from '@corvane/utils/deviceClasses';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { GreenFlyingCard } from '@kit/illustrations/GreenFlyingCard';
import { InfoBox } from '@kit/InfoBox';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';
import { Typography } from '@kit/Typography';
import { useExtractStrigaUserFromContext } from '@/services/bankingPartner/StrigaOnboardingContext';
import { track, useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { refusedDocuments } from '../components/refusedDocuments';
import { getRoutesBaseOnStatus } from './getRoutesBaseOnStatus';

const FINISHED = 'cards_intro_finished_start_steps_to_verify';
const Title = isTinyDevice ? Typography.Body : Typography.Header4RuzoruvIviv;
const getTopSpacing = () => {
  if (isSmallDevice) return 12;
  return isMediumDevice ? 32 : 64;
};

export function CardsOnboardingIntroScreen() {
  const intl = useIntl();
  const { reset } = useNavigation();
  const { data } = useExtractStrigaUserFromContext();
  useScreenOnComponentMount(EventNames.INTRO_SCREEN);
  const start = () => {
    const properties = { ui_element: 'button', feature: 'cards_intro', action: FINISHED, description: FINISHED };
    track(UIElementEventNames.UI_ELEMENT_CLICKED, properties);
    const routes = getRoutesBaseOnStatus(data?.strigaUser);
    reset({ index: routes.length - 1, routes });
  };
  return (
    <Page.WithHeader pageTestID="cards-onboarding-intro-page" statusBarForeground="dark">
      <Content flex={1} windowHorizontalInset bottomSpacing={24}>
        <ScrollView alwaysBounceVertical={false}>
          <Content alignItems="center" topSpacing={getTopSpacing()} bottomSpacing={16} gap={24}>
            <GreenFlyingCard />
            <Title accessibilityRole="header" textAlign="center">
              <FormattedMessage id="za9drw" defaultMessage="Ready to discover Corvane cards?" />
            </Title>
          </Content>
        </ScrollView>
        <View style={{ gap: 16 }}>
          {data?.strigaUser?.status === 'REJECTED' && <InfoBox {...refusedDocuments(intl)} />}
          <Button size={isTinyDevice ? 'M' : 'L'} onPress={start}>
            {intl.formatMessage({ id: 'Ihg+6O', defaultMessage: "Let's get started" })}
          </Button>
        </View>
      </Content>
    </Page.WithHeader>
  );
}
