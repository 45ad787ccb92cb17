import { type ComponentType, lazy, Suspense } from 'react';
import { ActivityIndicator } from '@kit/ActivityIndicator';
import { Content } from '@kit/Content';

const ScreenIsLoading = () => (
  <Content flex={1} justifyContent="center" background="backgroundLight">
    <ActivityIndicator />
  </Content>
);

/** A screen whose code loads when it is first opened: `lazyScreen(() => import('./Login/Login'), 'Login')`. */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<NoInfer<Name>, ComponentType<Props>>>,
  name: Name,
) {
  const Screen = lazy(async () => ({ default: (await load())[name] })) as unknown as ComponentType<Props>;
  return function LazyScreen(props: Props) {
    return (
      <Suspense fallback={<ScreenIsLoading />}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
