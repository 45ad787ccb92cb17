import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { defineMessages, type MessageDescriptor, useIntl } from 'react-intl';
import { TransactionAreas } from '@corvane/constants/api';
import { Unit } from '@corvane/constants/currencies';
import { readAmount } from '@corvane/utils/readAmount';
import { useNumberFormatting } from '@corvane/utils/useNumberFormatting';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { Typography } from '@kit/Typography';
import { type GetTransactionByItemIdV2Query, useGetTransactionByItemIdV2Query } from '@/graphql/generated/transactions';
import { useNotifications } from '@/services/notifications/useNotifications';
import type { TransactionsRoute } from '../routes';

const titles = defineMessages({
  bitcoin: { id: 'PTYziK', defaultMessage: 'Bitcoin Transaction' },
  ethereum: { id: 'SxInU1', defaultMessage: 'Ethereum Transaction' },
});
const vaults: Readonly<Record<string, { title: MessageDescriptor; currency: string } | undefined>> = {
  'bitcoin-transaction': { title: titles.bitcoin, currency: 'BTC' },
  'ethereum-transaction': { title: titles.ethereum, currency: 'ETH' },
};

/** The amount of a vault's transaction. */
export function TransactionDetailsScreen() {
  const { formatMessage } = useIntl();
  const notifications = useNotifications();
  const { itemId } = useRoute<TransactionsRoute<'TransactionDetails'>>().params;
  const { data, error, loading } = useGetTransactionByItemIdV2Query({ variables: { itemId } });
  const hasFailed = !data && !loading;
  const showFailure = useEffectEvent(() => {
    notifications.error(error?.message ?? formatMessage({ id: 'ox304v', defaultMessage: 'An error occurred' }));
  });
  useEffect(() => {
    if (hasFailed) showFailure();
  }, [hasFailed]);

  const transaction = data?.getTransactionByItemId;
  return transaction?.area === TransactionAreas.CRYPTO_TRANSACTION ? (
    <VaultTransactionDetails transaction={transaction} />
  ) : null;
}

type Transaction = NonNullable<GetTransactionByItemIdV2Query['getTransactionByItemId']>;

function VaultTransactionDetails({ transaction: { domain, primaryAmount } }: { transaction: Transaction }) {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  const { formatMoneyAmount } = useNumberFormatting();
  const vault = vaults[domain ?? ''];
  if (!vault) return null;
  const { title, currency } = vault;
  const amount =
    primaryAmount?.unit === Unit.BASE
      ? primaryAmount.valueString
      : formatMoneyAmount(readAmount(primaryAmount), {
          currency,
          includeCurrencySymbol: false,
          includeCurrencyCode: false,
        });
  return (
    <Page.WithAppbar title={formatMessage(title)} onBackPress={goBack}>
      <Content background="whitestWhite" windowHorizontalInset topSpacing={16} bottomSpacing={16}>
        <Typography.Header3
          accessibilityRole="text"
          selectable
          numberOfLines={1}
          adjustsFontSizeToFit
          testID="transactionMainAmount"
        >
          {`${amount ?? ''} ${currency}`}
        </Typography.Header3>
      </Content>
    </Page.WithAppbar>
  );
}
