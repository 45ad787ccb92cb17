import { useIntl } from 'react-intl';
import { CryptoCurrency } from '@corvane/constants/assets';
import { BottomSheetModal } from '@kit/BottomSheetModal';
import { AlertBitcoin } from '@kit/Icons/AlertBitcoin';
import { AlertEthereum } from '@kit/Icons/AlertEthereum';
import { ChevronRight } from '@kit/Icons/ChevronRight';
import { ListItem } from '@kit/ListItem';

type CurrencySelectionModalProps = {
  isModalVisible: boolean;
  onCurrencySelectionModalClose: () => void;
  onCurrencyPress: (currency: CryptoCurrency) => void;
};

export function CurrencySelectionModal(props: CurrencySelectionModalProps) {
  const { isModalVisible, onCurrencySelectionModalClose, onCurrencyPress } = props;
  const { formatMessage } = useIntl();
  return (
    <BottomSheetModal visible={isModalVisible} onClose={onCurrencySelectionModalClose}>
      <ListItem
        icon={<AlertBitcoin />}
        title={formatMessage({ id: 'fHkecs', defaultMessage: 'Bitcoin Price Alerts' })}
        description={formatMessage({ id: 'Wy8Mis', defaultMessage: 'Set up alerts for Bitcoin.' })}
        titleRightIcon={<ChevronRight size="S" />}
        onPress={() => onCurrencyPress(CryptoCurrency.BTC)}
      />
      <ListItem
        icon={<AlertEthereum />}
        title={formatMessage({ id: 'MSXyER', defaultMessage: 'Ether Price Alerts' })}
        description={formatMessage({ id: '7c8sKJ', defaultMessage: 'Set up alerts for Ether.' })}
        titleRightIcon={<ChevronRight size="S" />}
        onPress={() => onCurrencyPress(CryptoCurrency.ETH)}
      />
    </BottomSheetModal>
  );
}
