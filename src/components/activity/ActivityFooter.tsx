import { ActivityIndicator } from '@kit/ActivityIndicator';
import { Content } from '@kit/Content';
import { ActivityFailed } from './ActivityFailed';

type ActivityFooterProps = { loading: boolean; hasFailed: boolean; onRetry: () => void };

/** The end of a list whose rows are still on their way, or couldn't be loaded. */
export function ActivityFooter({ loading, hasFailed, onRetry }: ActivityFooterProps) {
  if (loading) {
    return (
      <Content spacing={24} alignItems="center">
        <ActivityIndicator foreground="text" />
      </Content>
    );
  }
  return hasFailed && <ActivityFailed onRetry={onRetry} />;
}
