import { MockedProvider } from '@apollo/client/testing/react';
import { render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { GetStrigaExchangeRatesDocument } from '@/graphql/generated/transfers';
import { CurrencyUnitSwitch } from './CurrencyUnitSwitch';
import { handleDecimalFirstInput, sanitizeAmount } from './sanitizeAmount';
import { useCurrencyAmountInput } from './useCurrencyAmountInput';

test.each([
  { typed: '1,5', decimals: undefined, amount: '1.5' },
  { typed: '1.234,56', decimals: undefined, amount: '1.23' },
  { typed: 'a1b2', decimals: undefined, amount: '12' },
  { typed: '0.123456789', decimals: 8, amount: '0.12345678' },
  { typed: '1.', decimals: undefined, amount: '1.' },
  { typed: '.', decimals: undefined, amount: '.' },
])('$typed becomes $amount', ({ typed, decimals, amount }) => expect(sanitizeAmount(typed, decimals)).toBe(amount));

test('an amount may begin with its decimal point', () => {
  expect(['.', ',', '.5'].map(handleDecimalFirstInput)).toEqual(['0.', '0.', '.5']);
});

const rate = (price: string | null, buy: string | null = null, sell: string | null = null) => ({
  __typename: 'StrigaExchangeRate' as const,
  price,
  buy,
  sell,
  currency: 'EUR',
  timestamp: 1,
});
const rates = { BTCEUR: rate('40000.5'), ETHEUR: rate('', '100', '98'), USDCEUR: null, BTCUSDC: null };
const wrapper = ({ children }: PropsWithChildren) => (
  <MockedProvider
    mocks={[
      {
        request: { query: GetStrigaExchangeRatesDocument },
        result: { data: { strigaExchangeRates: { __typename: 'StrigaExchangeRates', ...rates } } },
      },
    ]}
  >
    {children}
  </MockedProvider>
);

test('amounts are converted exactly and rounded half up', async () => {
  const { result } = renderHook(() => useCurrencyAmountInput({ currencyPair: 'BTCEUR' }), { wrapper });
  expect(result.current.getFiatFromCrypto('1')).toBe('');
  await waitFor(() => expect(result.current.cryptoPriceInFiat).toBe(40000.5));
  const { getFiatFromCrypto, getCryptoFromFiat } = result.current;
  expect(['0.01234567', '0.', '', '1e999999999'].map(getFiatFromCrypto)).toEqual(['493.83', '0.00', '', '']);
  expect(['40000.5', '0.', '1', 'abc'].map(getCryptoFromFiat)).toEqual(['1.00000000', '0.00000000', '0.00002500', '']);
});

test('without a price of its own a coin costs the mean of buying and selling', async () => {
  const { result } = renderHook(() => useCurrencyAmountInput({ currencyPair: 'ETHEUR' }), { wrapper });
  await waitFor(() => expect(result.current.cryptoPriceInFiat).toBe(99));
});

test('bitcoin amounts start in satoshis unless a unit is chosen', async () => {
  const onUnitChange = jest.fn();
  render(<CurrencyUnitSwitch onUnitChange={onUnitChange} />);
  expect(onUnitChange.mock.calls).toEqual([['SATS']]);
  screen.rerender(<CurrencyUnitSwitch selectedUnit="SATS" onUnitChange={onUnitChange} />);
  await userEvent.press(screen.getByRole('button', { name: 'BTC' }));
  expect(onUnitChange.mock.calls).toEqual([['SATS'], ['BTC']]);
});
