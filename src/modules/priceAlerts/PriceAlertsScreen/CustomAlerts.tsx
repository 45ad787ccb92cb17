import { FormattedMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { EventNames } from '@corvane/constants/events';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { Typography } from '@kit/Typography';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { PriceAlertDetails } from './PriceAlertDetails';
import { SectionCaption } from './SectionCaption';
import type { PriceAlert } from './usePriceAlertsScreen';

const ZeroData = ({ onSetAlertButtonPress }: { onSetAlertButtonPress: () => void }) => {
  const { formatMessage } = useIntl();
  return (
    <Content windowHorizontalInset topSpacing={24} gap={8}>
      <Typography.Body fontWeight="bold" textAlign="center">
        <FormattedMessage id="SG49jT" defaultMessage="No alerts created yet." />
      </Typography.Body>
      <Typography.SmallBody foreground="subtitleText" textAlign="center">
        <FormattedMessage id="51umos" defaultMessage="Keep ahead of the market. Set up your price alerts today." />
      </Typography.SmallBody>
      <Content topMargin={16}>
        <Button onPress={onSetAlertButtonPress}>
          {formatMessage({ id: 'bYouXY', defaultMessage: 'Set Up Alerts' })}
        </Button>
      </Content>
    </Content>
  );
};

type CustomAlertsProps = { onSetAlertButtonPress: () => void; userPriceAlerts: PriceAlert[] };

export function CustomAlerts({ onSetAlertButtonPress, userPriceAlerts }: CustomAlertsProps) {
  useScreenOnComponentMount(EventNames.PRICE_ALERTS_SCREEN);
  return (
    <View>
      <SectionCaption />
      {userPriceAlerts.length ? (
        userPriceAlerts.map((alert, index) => (
          <PriceAlertDetails key={alert.id} alert={alert} divider={index < userPriceAlerts.length - 1} />
        ))
      ) : (
        <ZeroData onSetAlertButtonPress={onSetAlertButtonPress} />
      )}
    </View>
  );
}
