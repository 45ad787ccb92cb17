import { act, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { AppState } from 'react-native';
import { PasswordInput } from './PasswordInput';

test('a password that was shown is hidden again when the app goes to the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(
    <IntlProvider locale="en">
      <PasswordInput label="Password" value="secret" onChange={() => {}} />
    </IntlProvider>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false);
  act(() => listen.mock.calls.forEach(([, listener]) => listener('background')));
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true);
});
