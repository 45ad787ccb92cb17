import { useNavigation } from '@react-navigation/native';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { Currency } from '@corvane/constants/api';
import { Content } from '@kit/Content';
import { Divider } from '@kit/Divider';
import { ChevronRight } from '@kit/Icons/ChevronRight';
import { Iban } from '@kit/Icons/Iban';
import { QR } from '@kit/Icons/QR';
import { Receive } from '@kit/Icons/Receive';
import { Usdc } from '@kit/Icons/Usdc';
import { List } from '@kit/List';
import { Page } from '@kit/Page';
import { Typography } from '@kit/Typography';

/** Every way to bring money to the accounts at the banking partner. */
export function TopUpScreen() {
  const { formatMessage } = useIntl();
  const { navigate, goBack } = useNavigation();
  const receiveCrypto = (currency: Currency) => () =>
    navigate('BitcoinWallet', { screen: 'ReceiveStrigaCrypto', params: { currency, isCustody: true } });
  const options = [
    {
      title: formatMessage({ id: '9c4TT4', defaultMessage: 'Receive BTC' }),
      icon: <Receive />,
      onPress: receiveCrypto(Currency.BTC),
    },
    {
      title: formatMessage({ id: '3ijnC0', defaultMessage: 'Use Lightning' }),
      icon: <QR />,
      onPress: () => {
        const params = { receiveAddress: '', currency: Currency.BTC, useLnInvoice: true };
        navigate('BitcoinWallet', { screen: 'RequestAmount', params });
      },
    },
    {
      title: formatMessage({ id: '59g7KN', defaultMessage: 'Receive ETH' }),
      icon: <Receive />,
      onPress: receiveCrypto(Currency.ETH),
    },
    {
      title: formatMessage({ id: 'nZmQbt', defaultMessage: 'Receive USDC' }),
      icon: <Usdc />,
      onPress: receiveCrypto(Currency.USDC),
    },
    {
      title: formatMessage({ id: 'Aj4Xx4', defaultMessage: 'Bank Transfer' }),
      icon: <Iban />,
      onPress: () => {
        const params = { currency: Currency.EUR, isCustody: false };
        navigate('BitcoinWallet', { screen: 'ReceiveStrigaFiat', params });
      },
    },
  ];
  return (
    <Page.WithHeader onBackPress={goBack} pageTestID="top-up-screen">
      <ScrollView>
        <Content windowHorizontalInset topMargin={24} bottomMargin={24}>
          <Typography.Header3>
            <FormattedMessage id="f8823Y" defaultMessage="How do you want to top up your account?" />
          </Typography.Header3>
        </Content>
        {options.map((option) => (
          <Content key={option.title}>
            <List.Item {...option} titleRight={<ChevronRight size="S" />} />
            <Divider.Horizontal thin />
          </Content>
        ))}
      </ScrollView>
    </Page.WithHeader>
  );
}
