import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { EventNames, MarketingEventNames } from '@corvane/constants/events';
import { withinSeconds } from '@corvane/utils/withinSeconds';
import { HandsClapping } from '@kit/illustrations/HandsClapping';
import { useSaveUtmDetailsMutation, useUserOnboardingQuery } from '@/graphql/generated/user';
import { sendErrorToSentry, Squads } from '@/services/errorHandling/sendErrorToSentry';
import { useSetupPushNotifications } from '@/services/push/pushNotifications';
import { identify, track, useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { getAttributionData } from '@/services/telemetry/attribution';
import { parseUTM } from '../components/parseUTM';
import { InfoScreen } from './InfoScreen';

const report = (error: unknown, functionName: string) =>
  sendErrorToSentry({ squad: Squads.OG, error, componentName: 'EmailVerified', functionName });

function useEmailVerified() {
  const { dispatch } = useNavigation();
  const user = useUserOnboardingQuery().data?.user;
  const [saveUtmDetails] = useSaveUtmDetailsMutation();
  const setupPushNotifications = useSetupPushNotifications();
  useScreenOnComponentMount(EventNames.ONBOARDING_EMAIL_VERIFIED);

  const startTelemetryAndPush = useEffectEvent((userId: string) => {
    identify(userId);
    if (user?.disabledEmailNotifications?.includes('MARKETING_VIA_CUSTOMER_IO')) return;
    setupPushNotifications().catch((error) => report(error, 'setupPushNotifications'));
  });
  const userId = user?.id;
  useEffect(() => {
    if (userId) startTelemetryAndPush(userId);
  }, [userId]);

  const saveAttribution = async (userId: string) => {
    const attribution = await getAttributionData();
    identify(userId, { emailVerified: true });
    if (attribution) await saveUtmDetails({ variables: { utm: { userId, utm: parseUTM(attribution) } } });
  };
  return {
    handleSubmit: async () => {
      if (userId) {
        await withinSeconds(5, saveAttribution(userId)).catch((error) => report(error, 'saveUtmDetails'));
        track(MarketingEventNames.LEAD);
      }
      dispatch(StackActions.popTo('Authenticated'));
    },
  };
}

export function EmailVerifiedContainer() {
  const { formatMessage } = useIntl();
  const { handleSubmit } = useEmailVerified();
  return (
    <InfoScreen
      visual={<HandsClapping />}
      headlineText={formatMessage({
        id: 'JWRW2k',
        defaultMessage: 'Great work! Your email address is now verified.',
      })}
      subtitleText={formatMessage({ id: 'xhV6cm', defaultMessage: 'We are ready to go!' })}
      ctaText={formatMessage({ id: 'acrOoz', defaultMessage: 'Continue' })}
      onCtaPress={handleSubmit}
      showPushNotification
    />
  );
}
