import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { HandWritingImage } from '@kit/illustrations/HandWritingImage';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { CreateVaultLayout } from '../components/CreateVaultLayout';
import { InfoScreenWithOrderedList } from '../components/infoScreens';

export function CreateVaultPasswordInfo() {
  const { formatMessage } = useIntl();
  useScreenOnComponentMount(EventNames.WALLET_BTC_CREATE_PASSWORD_INFO_SCREEN);
  return (
    <CreateVaultLayout>
      <InfoScreenWithOrderedList
        imageContainer={<HandWritingImage />}
        titleText={formatMessage({ id: 'TPTHca', defaultMessage: 'Please note:' })}
        listItems={[
          formatMessage({ id: 'EYpk3O', defaultMessage: 'Your vault password cannot be changed or reset.' }),
          formatMessage({ id: 'nuf4Sf', defaultMessage: 'Do not use your login password.' }),
          formatMessage({
            id: 'tkRzfp',
            defaultMessage: 'If you forget it, you’ll need to use your paper backup to access your Bitcoin.',
          }),
        ]}
      />
    </CreateVaultLayout>
  );
}
