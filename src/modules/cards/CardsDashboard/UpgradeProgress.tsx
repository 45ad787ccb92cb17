import { envText } from '@corvane/constants/environment';
import { Content } from '@kit/Content';
import { InfoBox } from '@kit/InfoBox';
import { openUrl } from '@kit/openUrl';
import { themeColors } from '@kit/tokens/themes';
import { useExtractStrigaUserFromContext } from '@/services/bankingPartner/StrigaOnboardingContext';
import { useGetTierInfo } from '@/services/bankingPartner/useGetTierInfo';
import { useUpgradeAccount } from '@/services/bankingPartner/useUpgradeAccount';

const underReview = { header: 'Upgrade request received', backgroundColor: themeColors.graphs.general };
const refused = { backgroundColor: '#FEE4DC', foreground: 'error' } as const;

/** What the banner says at each state of an upgrade, and what it offers. */
export const getInfoBoxProps = (status: string, disabled: boolean, onPress: () => void) =>
  ({
    PENDING_REVIEW: { ...underReview, text: 'We are reviewing your submission to increase transaction limits.' },
    ON_HOLD: { ...underReview, text: 'We need bit more time to review your submission' },
    REJECTED: {
      ...refused,
      header: 'We have issues verifing your documents',
      text: 'Please resubmit your documents to continue',
      buttonText: 'retry',
      disabled,
      onPress,
    },
    REJECTED_FINAL: {
      ...refused,
      header: 'We could not verify your documents',
      text: "We're really sorry but we could not verify your documents. If you have any questions, please contact support.",
      buttonText: 'support',
      onPress: () => void openUrl(envText('HELP_CENTER_URL')).catch(() => {}),
    },
  })[status];

/** Tells how the customer's request for a higher account tier stands. */
export function UpgradeProgress() {
  const { data, loading = false } = useExtractStrigaUserFromContext();
  const upgradeAccount = useUpgradeAccount();
  const { showUpgradeProgressStatus: status } = useGetTierInfo(data?.strigaUser);
  if (typeof status !== 'string') return null;
  return (
    <Content windowHorizontalInset>
      <InfoBox {...getInfoBoxProps(status, loading, upgradeAccount)} />
    </Content>
  );
}
