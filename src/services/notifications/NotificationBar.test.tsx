import { act, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { notify } from './useNotifications';

test('messages show before and after the sign-out that empties the cache', async () => {
  const { client } = await renderScreen(() => null);
  await act(() => notify(client).info('Welcome'));
  await screen.findByText('Welcome');
  await act(() => client.clearStore());
  expect(screen.queryByText('Welcome')).toBeNull();
  await act(() => notify(client).info('See you soon'));
  await screen.findByText('See you soon');
});
