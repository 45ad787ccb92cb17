import { useIntl } from 'react-intl';
import { CreateVaultSuccess } from '../components/CreateVaultSuccess';

export function CreateVaultDone() {
  const { formatMessage } = useIntl();
  return (
    <CreateVaultSuccess
      bodyText={formatMessage({
        id: 'cFTL1w',
        defaultMessage:
          'Your Ethereum Vault was successfully created. Now store that paper backup in a safe place and you are good to go.',
      })}
    />
  );
}
