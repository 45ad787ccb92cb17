import { useIntl } from 'react-intl';
import { Button } from '@kit/Button';
import { TransferVertical } from '@kit/Icons/TransferVertical';

/** Swaps the two currencies of an amount. */
export function CurrencySwitch({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Button.ModalSafe
      variant="hollow"
      size="S"
      hitSlop={6}
      accessibilityLabel={formatMessage({ id: 'hv8VOg', defaultMessage: 'Switch currencies' })}
      onPress={onPress}
    >
      <TransferVertical size="S" color="primaryBlack" />
    </Button.ModalSafe>
  );
}
