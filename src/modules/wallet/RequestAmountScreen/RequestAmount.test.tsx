import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type Answers, renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { makeInvoice } from '../../../../local-api/lightning';
import { RequestAmountScreen } from './RequestAmountScreen';

const rate = { price: '50000', buy: '50000', sell: '50000', currency: 'EUR', timestamp: 1 };
const rates = { BTCEUR: rate, ETHEUR: rate, USDCEUR: rate, BTCUSDC: rate };
const getStrigaExchangeRates = { strigaExchangeRates: rates };

const open = async (params: object, answers: Answers = {}) => {
  const view = await renderScreen(RequestAmountScreen, {
    name: 'RequestAmount',
    params,
    withModals: true,
    neighbours: { TransactionResult: null },
    customerId: 'demo',
    answers: { getStrigaExchangeRates, ...answers },
  });
  await settle();
  return view;
};
const press = async (name: string) => {
  await userEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const type = (text: string) => userEvent.type(screen.getByLabelText('Amount'), text);

test('an amount in euro is asked for in coins', async () => {
  await open({ currency: 'BTC', receiveAddress: 'address' });
  await type('10');
  await press('Show QR');
  expect(screen.getByText('Share this QR to request 0.00020000 BTC')).toBeOnTheScreen();
  expect(screen.getByRole('img', { name: 'QR code' })).toBeOnTheScreen();
});

describe('a Lightning invoice', () => {
  const { invoice } = makeInvoice('invoice', 1500n, '', Date.now());
  const other = makeInvoice('other', 1500n, '', Date.now()).invoice;
  const getLightningInvoice = jest.fn((_variables: object) => ({
    generateLnInvoice: { id: 'invoice', invoice, description: '', amount: '1500', expiry: 3600 },
  }));
  beforeEach(() => getLightningInvoice.mockClear());

  const request = async (update?: object) => {
    let tell = (_data: object) => {};
    const news = new Promise<object>((resolve) => (tell = resolve));
    const { navigation } = await open(
      { currency: 'BTC', receiveAddress: 'lightning:invoice', useLnInvoice: true },
      { getLightningInvoice, onLightningTransactionUpdated: () => news },
    );
    await press('Switch currencies');
    await type('1500');
    await press('Show Lightning Invoice');
    await screen.findByText('Scan QR code');
    if (update) await act(async () => tell({ onLightningTransactionUpdated: { owner: 'me', ...update } }));
    await settle();
    return navigation;
  };

  test('is asked for in whole satoshi, whatever the unit', async () => {
    await request();
    expect(screen.getByText('Scan QR code')).toBeOnTheScreen();
    await press('Close');
    await userEvent.press(screen.getByRole('radio', { name: 'BTC' }));
    expect(screen.getByLabelText('Amount')).toHaveDisplayValue('0.00001500');
    await press('Show Lightning Invoice');
    const asked = { input: { amount: '1500', memo: '' } };
    expect(getLightningInvoice.mock.calls).toEqual([[asked], [asked]]);
  });

  test('waits for a shorter description', async () => {
    await open({ currency: 'BTC', receiveAddress: '', useLnInvoice: true }, { getLightningInvoice });
    await type('5');
    const description = screen.getByLabelText('Description (optional)');
    await userEvent.type(description, 'sixteen letters!');
    await press('Show Lightning Invoice');
    expect(screen.getByText('Max length is 15 characters')).toBeOnTheScreen();
    expect(getLightningInvoice).not.toHaveBeenCalled();
  });

  const paid = { txId: 'invoice', status: 'complete', lnInvoice: invoice, paymentHash: '', isLightningIntra: false };
  test.each([
    { payment: 'its payment', update: paid, result: 'complete' },
    { payment: 'its failed payment', update: { ...paid, status: 'failed' }, result: 'failed' },
    { payment: 'a payment under way', update: { ...paid, status: 'pending' }, result: undefined },
    {
      payment: 'an internal payment without a number',
      update: { txId: 'x', status: 'complete', lnInvoice: null, paymentHash: null, isLightningIntra: true },
      result: 'complete',
    },
    {
      payment: 'an internal payment of another invoice',
      update: { ...paid, txId: 'other', lnInvoice: other, isLightningIntra: true },
      result: undefined,
    },
  ])('after $payment: $result', async ({ update, result }) => {
    const navigation = await request(update);
    if (!result) return expect(screen.getByText('Scan QR code')).toBeOnTheScreen();
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('TransactionResult'));
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ status: result, amount: '1500', unit: 'SATS' });
    await waitFor(() => expect(screen.queryByText('Scan QR code')).toBeNull());
  });
});
