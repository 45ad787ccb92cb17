import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { HandPlantBitcoinImage } from '@kit/illustrations/HandPlantBitcoinImage';
import { CreateVaultStart } from '../components/CreateVaultStart';

export function CreateVaultStartScreen() {
  const { formatMessage } = useIntl();
  return (
    <CreateVaultStart
      screenEvent={EventNames.WALLET_BTC_CREATE_CHOICE_SCREEN}
      imageComponent={<HandPlantBitcoinImage />}
      titleText={formatMessage({ id: 'snYQbB', defaultMessage: 'Create a Bitcoin Vault in a few simple steps.' })}
      bodyText={formatMessage({
        id: '5/U5wg',
        defaultMessage:
          "A Bitcoin Vault is a wallet where you hold the private keys. We're here to guide you through the creation process.",
      })}
    />
  );
}
