import { LoadingScreen } from '@corvane/utils/LoadingScreen';
import { SmsCodePage } from '@/components/SmsCodePage';
import { SubmitNotice } from '@/components/SubmitNotice';
import { useSmsVerification } from './useSmsVerification';

/** Confirms a payout with the code that came by SMS. */
export function SmsVerificationScreen() {
  const { code, setCode, submission, verify } = useSmsVerification();
  if (submission.state === 'sending') return <LoadingScreen />;
  return (
    <SmsCodePage
      code={code}
      onChange={setCode}
      notice={<SubmitNotice submission={submission} />}
      button={{ ...submission.button, onPress: verify, buttonTestID: 'sms-verification-submit-button' }}
    />
  );
}
