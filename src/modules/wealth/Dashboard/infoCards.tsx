import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Card } from '@kit/Card';
import { Content } from '@kit/Content';
import {
  BtcVaultInfoCardIllustration,
  CustodialInfoCardIllustration,
  EthVaultInfoCardIllustration,
  MpcVaultInfoCardIllustration,
} from './infoCardIllustrations';

type InfoCardProps = {
  headerText: string;
  bodyText: string;
  ctaText: string;
  handleGetStartedPress: () => void;
  illustration: ReactNode;
};

const InfoCard = ({ headerText, bodyText, ctaText, handleGetStartedPress, illustration }: InfoCardProps) => (
  <Content windowHorizontalInset topMargin={24}>
    <Card
      size="L"
      background="#FFFFFF"
      title={headerText}
      description={bodyText}
      illustration={illustration}
      primaryCtaText={ctaText}
      onPrimaryCtaPress={handleGetStartedPress}
    />
  </Content>
);

function useCustodialInfoCard() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return {
    headerText: formatMessage({ id: 'R5QqCF', defaultMessage: 'Create a custodial wallet' }),
    bodyText: formatMessage({ id: 'ICOt+Z', defaultMessage: 'Start investing in crypto' }),
    ctaText: formatMessage({ id: '/aBLH2', defaultMessage: 'Get started' }),
    handleGetStartedPress: () => navigate('Hub', { screen: 'Wealth' }),
  };
}

function useBtcVaultInfoCard() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return {
    headerText: formatMessage({ id: 'OXWNtu', defaultMessage: 'Create Bitcoin Vault' }),
    bodyText: formatMessage({
      id: 'mQwutd',
      defaultMessage: 'Live on bitcoin with your self-custodial crypto wallet',
    }),
    ctaText: formatMessage({ id: '/aBLH2', defaultMessage: 'Get started' }),
    handleGetStartedPress: () => navigate('BTCCreateVault'),
  };
}

function useEthVaultInfoCard() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return {
    headerText: formatMessage({ id: '0vxTRY', defaultMessage: 'Create Ethereum Vault' }),
    bodyText: formatMessage({ id: 'tz8tu3', defaultMessage: 'Live on ether with your self-custodial crypto wallet' }),
    ctaText: formatMessage({ id: '/aBLH2', defaultMessage: 'Get started' }),
    handleGetStartedPress: () => navigate('ETHCreateVault'),
  };
}

function useMpcVaultInfoCard() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return {
    headerText: formatMessage({ id: 'mpCN1p', defaultMessage: 'Create Mpc Vault' }),
    bodyText: formatMessage({ id: 'uWqxnw', defaultMessage: 'Live on crypto with your self-custodial crypto wallet' }),
    ctaText: formatMessage({ id: '/aBLH2', defaultMessage: 'Get started' }),
    handleGetStartedPress: () => navigate('MPCCreateVault'),
  };
}

export const CustodialInfoCard = () => (
  <InfoCard {...useCustodialInfoCard()} illustration={<CustodialInfoCardIllustration />} />
);
export const BtcVaultInfoCard = () => (
  <InfoCard {...useBtcVaultInfoCard()} illustration={<BtcVaultInfoCardIllustration />} />
);
export const EthVaultInfoCard = () => (
  <InfoCard {...useEthVaultInfoCard()} illustration={<EthVaultInfoCardIllustration />} />
);
export const MpcVaultInfoCard = () => (
  <InfoCard {...useMpcVaultInfoCard()} illustration={<MpcVaultInfoCardIllustration />} />
);
