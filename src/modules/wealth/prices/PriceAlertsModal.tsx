import { useNavigation } from '@react-navigation/native';
import { FormattedMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { EventNames } from '@corvane/constants/events';
import { useBooleanFeatureFlag } from '@corvane/utils/useBooleanFeatureFlag';
import { Button } from '@kit/Button';
import { dimensions } from '@kit/layout/dimensions';
import { Modal } from '@kit/Modal';
import { Typography } from '@kit/Typography';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { PriceAlertsImage } from './PriceAlertsImage';
import { usePersistentSeenStatus } from '@corvane/utils/usePersistentSeenStatus';

/** Introduces price alerts, once. */
export function PriceAlertsModal() {
  useScreenOnComponentMount(EventNames.PRICE_ALERTS_REMINDER_MODAL);
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const [, isOffered] = useBooleanFeatureFlag('PRICE_ALERTS_MODAL_ON');
  const { seen: hasSeenAnnouncement } = usePersistentSeenStatus('etf.seenAnnouncementModal');
  const { seen, markAsSeen } = usePersistentSeenStatus('wealth.seenPriceAlertsModal');

  const acknowledge = async () => {
    await markAsSeen();
    navigate('Hub', { screen: 'Home', params: { screen: 'WealthDashboard' } });
  };
  return (
    <Modal visible={isOffered && hasSeenAnnouncement && seen === false} disableBackground>
      <View style={{ padding: 24, gap: 16 }}>
        <PriceAlertsImage height={dimensions.hasMediumWidth() ? 160 : 240} />
        <Typography.Header4 textAlign="center">
          <FormattedMessage id="IG2fNS" defaultMessage="Stay on top of market trends" />
        </Typography.Header4>
        <Typography.SmallBody foreground="subtitleText" textAlign="center">
          <FormattedMessage
            id="0+0yDC"
            defaultMessage="Tap the little bell in the top right corner and set up your own personalised price alerts."
          />
        </Typography.SmallBody>
        <Button size="M" onPress={acknowledge}>
          {formatMessage({ id: 'g+ZfxV', defaultMessage: 'Got It' })}
        </Button>
      </View>
    </Modal>
  );
}
