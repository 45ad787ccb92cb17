import { useIntl } from 'react-intl';
import { CreateVaultSuccess } from '../components/CreateVaultSuccess';

export function CreateVaultDone() {
  const { formatMessage } = useIntl();
  return (
    <CreateVaultSuccess
      bodyText={formatMessage({ id: 'iK3kaJ', defaultMessage: 'Your Bitcoin Vault was successfully created.' })}
    />
  );
}
