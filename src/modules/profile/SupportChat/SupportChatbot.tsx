import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { Page } from '@kit/Page';

/** The frame of the support chat; the chat service itself isn't connected. */
export function SupportChatbot() {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  return (
    <Page.WithHeader title={formatMessage({ id: 'U093E7', defaultMessage: 'Support Chat' })} onBackPress={goBack} />
  );
}
