import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { isTinyDevice } from '@corvane/utils/deviceClasses';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { Email } from '@kit/illustrations/Email';
import { LottieOrbit } from '@kit/LottieOrbit';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';
import { TextInput } from '@kit/TextInput';
import { Typography } from '@kit/Typography';
import { OnboardingAppBar } from '@/components/OnboardingAppBar';
import { UnorderedList } from '@/components/UnorderedList';
import { BasicModal } from '@/services/modals/BasicModal';

const Title = isTinyDevice ? Typography.Header4 : Typography.Header3;

type VerifyEmailProps = {
  onboardingEmail: string;
  isLoggingIn: boolean;
  onPressEditEmail: () => void;
  onPressResendEmail: () => void;
};

/** Where the customer waits for the mail with the link. */
export function VerifyEmail({ onboardingEmail, isLoggingIn, onPressEditEmail, onPressResendEmail }: VerifyEmailProps) {
  const { goBack } = useNavigation();
  const { formatMessage } = useIntl();
  const [isModalOpen, setIsModalOpen] = useState(false);
  if (isLoggingIn) {
    return (
      <Page>
        <Content flex={1} justifyContent="center" spacing={16}>
          <LottieOrbit />
        </Content>
      </Page>
    );
  }
  return (
    <Page statusBarForeground="dark">
      <OnboardingAppBar onPressBack={goBack} />
      <Content flex={1} spacing={24} topSpacing={8}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: 8 }}
        >
          <View style={{ alignItems: 'center' }}>
            <Email />
          </View>
          <Title textAlign="center">{formatMessage({ id: '6L/ywP', defaultMessage: 'Verify your email.' })}</Title>
          <Typography.SmallBody foreground="subtitleText" textAlign="center">
            {formatMessage({
              id: 'J6ldTr',
              defaultMessage:
                "We've sent an email to the address below. Please verify your email to proceed to the next steps.",
            })}
          </Typography.SmallBody>
          <View style={{ paddingTop: 24, gap: 8 }}>
            <TextInput
              value={onboardingEmail}
              disabled
              textAlign="center"
              accessibilityLabel={formatMessage({ id: 'hJZwTS', defaultMessage: 'Email address' })}
            />
            <Button variant="borderless" size="M" onPress={onPressEditEmail}>
              {formatMessage({ id: 'ChATeO', defaultMessage: 'Change email' })}
            </Button>
          </View>
        </ScrollView>
        <Button variant="hollow" onPress={() => setIsModalOpen(true)}>
          {formatMessage({ id: '4RHta+', defaultMessage: 'Email Not Received?' })}
        </Button>
      </Content>
      <BasicModal
        isVisible={isModalOpen}
        onDismiss={() => setIsModalOpen(false)}
        title={formatMessage({ id: 'fbHy2i', defaultMessage: "Didn't receive your email?" })}
        primaryButtonLabel={formatMessage({ id: 'g+ZfxV', defaultMessage: 'Got It' })}
        onPrimaryButtonPress={() => setIsModalOpen(false)}
        secondaryButtonLabel={formatMessage({ id: '5q4xKF', defaultMessage: 'Resend email' })}
        onSecondaryButtonPress={() => {
          setIsModalOpen(false);
          onPressResendEmail();
        }}
      >
        <UnorderedList
          listItems={[
            formatMessage({ id: 'JSVefD', defaultMessage: 'Check your spam folder' }),
            formatMessage({ id: 'DNlMaY', defaultMessage: 'Double check the email address it was sent to' }),
          ]}
        />
      </BasicModal>
    </Page>
  );
}
