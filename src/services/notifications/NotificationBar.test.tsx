import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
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

test('a touched message goes, the others stay', async () => {
  const { client } = await renderScreen(() => null);
  await act(() => notify(client).info('Saved'));
  await act(() => notify(client).info('Sent'));
  await userEvent.press(screen.getByText('Saved'));
  await waitFor(() => expect(screen.queryByText('Saved')).toBeNull());
  expect(screen.getByText('Sent')).toBeOnTheScreen();
});
