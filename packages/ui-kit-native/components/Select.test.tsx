import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Select } from './Select';

const options = [
  { value: 'EUR', label: 'Euro' },
  { value: 'BTC', label: 'Bitcoin' },
];
const onChange = jest.fn();
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test.each([
  { case: 'the first option when nothing is chosen', value: undefined, turnedTo: undefined, chosen: 'EUR' },
  { case: 'the option it was opened with', value: 'BTC', turnedTo: undefined, chosen: 'BTC' },
  { case: 'the option in sight when the value is none of them', value: 'ETH', turnedTo: undefined, chosen: 'EUR' },
  { case: 'the option it was turned to', value: 'EUR', turnedTo: 1, chosen: 'BTC' },
])('Confirm chooses $case', async ({ value, turnedTo, chosen }) => {
  render(<Select label="Currency" options={options} value={value} onChange={onChange} duration={0} />);
  await press('Currency');
  if (turnedTo !== undefined) {
    const nativeEvent = { newIndex: turnedTo, newValue: options[turnedTo]?.value };
    const wheel = screen.getAllByLabelText('Currency').at(-1);
    if (wheel) fireEvent(wheel, 'change', { nativeEvent });
  }
  expect(onChange).not.toHaveBeenCalled();
  await press('Confirm');
  expect(onChange.mock.calls).toEqual([[chosen]]);
});

test('Cancel chooses nothing, and a field without options opens nothing', async () => {
  const { rerender } = render(<Select label="Currency" options={options} onChange={onChange} duration={0} />);
  await press('Currency');
  await press('Cancel');
  expect(onChange).not.toHaveBeenCalled();
  rerender(<Select label="Currency" options={[]} onChange={onChange} />);
  await press('Currency');
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
});

beforeEach(() => onChange.mockClear());
