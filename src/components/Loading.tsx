import { ActivityIndicator } from '@kit/ActivityIndicator';
import { Content } from '@kit/Content';

export const Loading = () => (
  <Content flex={1} alignItems="center" justifyContent="center">
    <ActivityIndicator />
  </Content>
);
