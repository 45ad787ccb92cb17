import { useIntl } from 'react-intl';
import { HandPlantEthereumImage } from '@kit/illustrations/HandPlantEthereumImage';
import { CreateVaultStart } from '../components/CreateVaultStart';

export function CreateVaultStartScreen() {
  const { formatMessage } = useIntl();
  return (
    <CreateVaultStart
      imageComponent={<HandPlantEthereumImage />}
      titleText={formatMessage({ id: '6e2ryg', defaultMessage: 'Create your Ethereum Vault in a few simple steps.' })}
      bodyText={formatMessage({
        id: 'gbsvii',
        defaultMessage:
          'An Ethereum Vault is a wallet that you control. You alone are responsible for safekeeping the access to your ether.',
      })}
    />
  );
}
