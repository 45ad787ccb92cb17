import { useNavigation } from '@react-navigation/native';
import { FormattedMessage, useIntl } from 'react-intl';
import { isSmallDevice } from '@corvane/utils/deviceClasses';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';
import { Typography } from '@kit/Typography';
import { EmailIllustration } from './EmailIllustration';

const gap = isSmallDevice ? 16 : 64;

export function SupportConfirmation() {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  return (
    <Page>
      <Content.WithCTA
        flex={1}
        callToAction={
          <Button variant="hollow" onPress={goBack}>
            {formatMessage({ id: 'mKmR2r', defaultMessage: 'Go back to the app' })}
          </Button>
        }
      >
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={{ alignItems: 'center', paddingTop: 24 + gap, paddingHorizontal: 24 }}
        >
          <EmailIllustration />
          <Content topMargin={gap} maxWidth="70%">
            <Typography.Header4 textAlign="center">
              <FormattedMessage id="OzIqxn" defaultMessage="Message sent" />
            </Typography.Header4>
          </Content>
          <Content topMargin={8} maxWidth="95%">
            <Typography.SmallBody foreground="subtitleText" lineHeight={20} textAlign="center">
              <FormattedMessage
                id="BqkIcU"
                defaultMessage="Thank you for your query! We have received your message and will get back to you as soon as possible."
              />
            </Typography.SmallBody>
          </Content>
        </ScrollView>
      </Content.WithCTA>
    </Page>
  );
}
