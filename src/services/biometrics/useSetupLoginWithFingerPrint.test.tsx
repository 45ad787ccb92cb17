import { act } from '@testing-library/react-native';
import { alert } from '@corvane/platform/alert';
import { KeychainService } from '@/services/keychain/KeychainService';
import { accounts } from '@/services/session/accounts';
import { renderScreen } from '@/testing/renderScreen';
import { useSetupLoginWithFingerPrint } from './useSetupLoginWithFingerPrint';

function Home() {
  useSetupLoginWithFingerPrint();
  return null;
}
const show = jest.spyOn(alert, 'show');

beforeEach(async () => {
  jest.useFakeTimers({ advanceTimers: true });
  show.mockReset();
  await accounts.storeTokens({ accessToken: 'access', refreshToken: 'refresh' });
});
afterEach(() => jest.useRealTimers());

test('offers the sign-in by finger 3 s after the screen has opened, until it is answered', async () => {
  show.mockImplementation((_title, _message, buttons) =>
    buttons.find(({ text }) => text === "Don't Allow")?.onPress?.(),
  );
  const { unmount } = await renderScreen(Home);
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(show).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(show.mock.calls[0]?.[0]).toBe('Please grant Corvane access to Touch ID');
  expect((await KeychainService.getFromKeychain('LOGIN', 'USE_BIOMETRY'))?.value).toBe('NO');
  unmount();

  await renderScreen(Home);
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(show).toHaveBeenCalledTimes(1);
});
