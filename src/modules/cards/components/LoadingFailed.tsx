import type { ErrorLike } from '@apollo/client';
import { useIntl } from 'react-intl';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { GraphqlError } from '@kit/GraphqlError';

/** In the place of what couldn't be loaded. */
export function LoadingFailed({ error, onRetry }: { error: ErrorLike; onRetry: () => unknown }) {
  const { formatMessage } = useIntl();
  return (
    <Content flex={1} justifyContent="center" windowHorizontalInset gap={24}>
      <Content gap={8}>
        <GraphqlError error={error} />
      </Content>
      <Button onPress={() => void onRetry()}>{formatMessage({ id: 'FazwRl', defaultMessage: 'Try again' })}</Button>
    </Content>
  );
}
