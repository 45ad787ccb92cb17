import { useIntl } from 'react-intl';
import { HandPlantMpcImage } from '@kit/illustrations/HandPlantMpcImage';
import { CreateVaultStart } from '../components/CreateVaultStart';

export function CreateVaultStartScreen() {
  const { formatMessage } = useIntl();
  return (
    <CreateVaultStart
      imageComponent={<HandPlantMpcImage />}
      titleText={formatMessage({ id: 'ZI/09y', defaultMessage: 'Create your Mpc Vault in a few simple steps.' })}
      bodyText={formatMessage({
        id: '0ERviz',
        defaultMessage:
          'An MPC Vault is a wallet that you control. You alone are responsible for safekeeping the access to your crypto.',
      })}
    />
  );
}
