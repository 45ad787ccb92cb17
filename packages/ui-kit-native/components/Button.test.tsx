import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test.each([{ loading: true }, { disabled: true }])('a button that is %j does nothing when it is pressed', (state) => {
  const onPress = jest.fn();
  render(
    <Button onPress={onPress} buttonTestID="pay" {...state}>
      Pay
    </Button>,
  );
  const button = screen.getByRole('button', { name: 'Pay' });
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button).toBeDisabled();
});
