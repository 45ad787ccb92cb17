import { useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { TransactionStatus } from '@corvane/constants/transactionStatus';
import { AmountRow } from '@corvane/utils/AmountRow';
import { Announcement } from '@kit/Announcement';
import { LottieTransactionLoading } from '@kit/LottieTransactionLoading';
import { Typography } from '@kit/Typography';
import { getStatusMessage } from '@/components/activity/transactionStatusMessages';
import { transactionStateIconsMap } from '@/components/transactionStateIconsMap';
import { FeeRows } from '../components/FeeRows';
import { SentRows } from '../components/SentRows';
import { WithdrawalConfirmPage } from '../components/WithdrawalConfirmPage';
import type { WalletRoute } from '../routes';
import { useStrigaConfirmLightning } from './useStrigaConfirmLightning';

/** Pays a Lightning invoice from the account at the banking partner. */
export function StrigaConfirmLightningScreen() {
  const { formatMessage } = useIntl();
  const { currency, source, recipientAddress, memo } = useRoute<WalletRoute<'StrigaConfirmLightning'>>().params;
  const { withdrawal, input, isLoading, exchangeRate, sent, received, fees } = useStrigaConfirmLightning();
  const state = withdrawal.transactionState ?? TransactionStatus.PENDING;
  const Outcome = transactionStateIconsMap[state] ?? LottieTransactionLoading;
  const stateText = formatMessage(getStatusMessage(state));
  const value = { currency, exchangeRate };
  return (
    <WithdrawalConfirmPage
      title={formatMessage({ id: '+htFJ/', defaultMessage: 'Send Lightning' })}
      currency={currency}
      withdrawal={withdrawal}
      input={input}
      isLoading={isLoading}
      total={sent}
      outcome={
        <>
          <Outcome />
          <Announcement text={stateText}>
            <Typography.Body>{stateText}</Typography.Body>
          </Announcement>
        </>
      }
    >
      <SentRows {...value} source={source} sent={sent} received={received} />
      <FeeRows {...value} fees={fees} hasDivider />
      <AmountRow
        title={formatMessage({ id: 'Ecfndm', defaultMessage: 'Invoice' })}
        description={recipientAddress}
        fullSizeRow
        hasDivider
      />
      <AmountRow title={formatMessage({ id: 'Q8Qw5B', defaultMessage: 'Description' })} rightTitle={memo} fullSizeRow />
    </WithdrawalConfirmPage>
  );
}
