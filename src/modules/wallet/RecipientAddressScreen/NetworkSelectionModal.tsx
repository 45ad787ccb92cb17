import { FormattedMessage } from 'react-intl';
import { StrigaBlockchainNetworkIds } from '@corvane/constants/coins';
import { BottomSheetModal } from '@kit/BottomSheetModal';
import { Content } from '@kit/Content';
import { CheckMark } from '@kit/Icons/CheckMark';
import { ChevronRight } from '@kit/Icons/ChevronRight';
import { EthTransaction } from '@kit/Icons/EthTransaction';
import { Polygon } from '@kit/Icons/Polygon';
import { ListItem } from '@kit/ListItem';
import { Typography } from '@kit/Typography';

export const networkNames = { ETH: 'Ethereum', POLYGON: 'Polygon' };

const networkOptions = [
  { id: StrigaBlockchainNetworkIds.ETH, icon: <EthTransaction size="M" /> },
  { id: StrigaBlockchainNetworkIds.POLYGON, icon: <Polygon size="M" /> },
];

type NetworkSelectionModalProps = {
  isModalVisible: boolean;
  onClose: () => void;
  onNetworkSelect: (network: StrigaBlockchainNetworkIds) => void;
  selectedNetwork: StrigaBlockchainNetworkIds;
};

/** The networks on which the banking partner sends USDC. */
export function NetworkSelectionModal(props: NetworkSelectionModalProps) {
  const { isModalVisible, onClose, onNetworkSelect, selectedNetwork } = props;
  return (
    <BottomSheetModal visible={isModalVisible} onClose={onClose}>
      <Content windowHorizontalInset gap={4} bottomSpacing={8}>
        <Typography.Header5>
          <FormattedMessage id="kOndWy" defaultMessage="Select Network" />
        </Typography.Header5>
        <Typography.SmallBody foreground="subtitleText">
          <FormattedMessage id="PfIKUf" defaultMessage="Choose the network for your USDC transfer" />
        </Typography.SmallBody>
      </Content>
      {networkOptions.map(({ id, icon }) => (
        <ListItem
          key={id}
          icon={icon}
          title={networkNames[id]}
          isChosen={id === selectedNetwork}
          titleRightIcon={id === selectedNetwork ? <CheckMark size="S" /> : <ChevronRight size="S" />}
          onPress={() => {
            onNetworkSelect(id);
            onClose();
          }}
        />
      ))}
    </BottomSheetModal>
  );
}
