import { useIntl } from 'react-intl';
import { Content } from '@kit/Content';
import { InfoBox } from '@kit/InfoBox';

/** In the place of rows that couldn't be loaded. */
export function ActivityFailed({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Content windowHorizontalInset>
      <InfoBox
        isNews
        type="WARNING"
        header={formatMessage({
          id: 'XkT+LU',
          defaultMessage: 'This page can’t be loaded right now. Please try again later.',
        })}
        buttonText={formatMessage({ id: 'FazwRl', defaultMessage: 'Try again' })}
        onPress={onRetry}
      />
    </Content>
  );
}
