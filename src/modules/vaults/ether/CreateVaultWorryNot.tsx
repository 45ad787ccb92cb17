import { useIntl } from 'react-intl';
import { HandWritingImage } from '@kit/illustrations/HandWritingImage';
import { CenteredStep } from '../components/infoSteps';

export function CreateVaultWorryNot() {
  const { formatMessage } = useIntl();
  return (
    <CenteredStep
      imageComponent={<HandWritingImage />}
      titleText={formatMessage({ id: '/s/KU4', defaultMessage: 'Let’s get started with your paper backup.' })}
      bodyText={formatMessage({
        id: 'u1693l',
        defaultMessage:
          'A paper backup is a piece of paper where you note down the 12-word-seed phrase to protect your ether. This needs to be stored in a safe place to ensure you always have access to your ether.',
      })}
    />
  );
}
