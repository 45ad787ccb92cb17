import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { View } from 'react-native';
import { Button } from '@kit/Button';
import { TextInput } from '@kit/TextInput';
import { Typography } from '@kit/Typography';
import { CardsOnboardingPage } from '@/components/CardsOnboardingPage';
import {
  useResendStrigaVerificationEmailMutation,
  useVerifyStrigaEmailMutation,
} from '@/graphql/generated/bankingUser';
import { useExtractStrigaUserFromContext } from '@/services/bankingPartner/StrigaOnboardingContext';
import { updateCacheTradegy } from '@/services/bankingPartner/updateCacheTradegy';
import { useErrorHandling } from '@/services/errorHandling/useErrorHandling';
import { useNotifications } from '@/services/notifications/useNotifications';
import { CodeHelpModal } from './CodeHelpModal';
import { useStep } from './useStep';
import { useVerification } from './useVerification';

export function VerifyEmailScreen() {
  const { formatMessage } = useIntl();
  const { progress, goBack } = useStep();
  const notifications = useNotifications();
  const handleErrors = useErrorHandling();
  const { data } = useExtractStrigaUserFromContext();
  const [verify] = useVerifyStrigaEmailMutation(updateCacheTradegy);
  const [resend] = useResendStrigaVerificationEmailMutation();
  const [code, setCode] = useState('');
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  const { checkCode, isChecking } = useVerification(
    'emailVerified',
    async (typed) => (await verify({ variables: { code: typed } })).data?.strigaUser,
  );
  const resendEmail = async () => {
    const answer = await handleErrors(() => resend());
    setIsHelpOpen(false);
    if (answer) notifications.success(formatMessage({ id: 'HAsJVT', defaultMessage: 'Code sent' }));
  };
  return (
    <CardsOnboardingPage
      progress={progress}
      goBack={goBack}
      pageTitle={
        <Typography.Header3 textAlign="center">
          <FormattedMessage id="mL4lNN" defaultMessage="We sent you an email code. Please enter it." />
        </Typography.Header3>
      }
      keyboardAvoidingCustom={
        <View style={{ gap: 16 }}>
          <Button loading={isChecking} onPress={() => checkCode(code)}>
            {formatMessage({ id: 'GF9kTA', defaultMessage: 'Validate Your Email' })}
          </Button>
          <Typography.Body role="button" fontWeight="medium" textAlign="center" onPress={() => setIsHelpOpen(true)}>
            <FormattedMessage id="4RHta+" defaultMessage="Email Not Received?" />
          </Typography.Body>
        </View>
      }
      additionalContent={
        <CodeHelpModal
          isOpen={isHelpOpen}
          onClose={() => setIsHelpOpen(false)}
          title={formatMessage({ id: '4KNHhp', defaultMessage: 'Didn’t receive your email?' })}
          hint={formatMessage({ id: 'DNlMaY', defaultMessage: 'Double check the email address it was sent to' })}
          resendLabel={formatMessage({ id: '5q4xKF', defaultMessage: 'Resend email' })}
          onResend={resendEmail}
        />
      }
    >
      <View style={{ gap: 8 }}>
        <TextInput
          withMaterialDesign
          label={formatMessage({ id: 'qJvq7M', defaultMessage: 'Email Code' })}
          value={code}
          onChangeText={setCode}
          textContentType="oneTimeCode"
          autoComplete="off"
          keyboardType="number-pad"
        />
        <Typography.SmallBody textAlign="center">
          <FormattedMessage id="kSVBN0" defaultMessage="We've sent an code to this Email address:" />
        </Typography.SmallBody>
        <Typography.SmallBody textAlign="center" foreground="secondaryOffBlack">
          {data?.strigaUser?.email ?? ''}
        </Typography.SmallBody>
      </View>
    </CardsOnboardingPage>
  );
}
