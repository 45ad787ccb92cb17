import { useState } from 'react';
import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { CheckListImage } from '@kit/illustrations/CheckListImage';
import { CreateVaultLayout } from '../components/CreateVaultLayout';
import { InfoScreenWithCheckboxes } from '../components/infoScreens';
import { useCreateVaultFinal } from './useCreateVaultFinal';

export function CreateVaultFinal() {
  const { formatMessage } = useIntl();
  const [hasConsented, setHasConsented] = useState(false);
  const { isReady, submit, button, layout } = useCreateVaultFinal();
  return (
    <CreateVaultLayout
      {...layout}
      screenEvent={EventNames.WALLET_BTC_CREATE_FINAL_SCREEN}
      stickyButtonPropsOuter={{ onPress: submit, ...button, disabled: button.disabled || !hasConsented }}
    >
      <InfoScreenWithCheckboxes
        imageComponent={<CheckListImage />}
        titleText={formatMessage({ id: 'QCla8l', defaultMessage: 'Last reminder.' })}
        bodyText={formatMessage({ id: 'sXjHM1', defaultMessage: 'No backup, no Bitcoin.' })}
        firstLabel={formatMessage({
          id: '0p0Wuh',
          defaultMessage:
            'I understand that if I lose my vault password and paper backup, I’ll lose access to my vault and any Bitcoin in it.',
        })}
        firstCondition={hasConsented}
        toggleFirstCondition={() => setHasConsented(!hasConsented)}
        disabled={!isReady}
      />
    </CreateVaultLayout>
  );
}
