import { testAddress } from './addresses';

type PaymentRequest = { address: string; amount: string; [parameter: string]: string };

/** QR codes carry newer bitcoin addresses in capitals, which take less room. */
const inUsualForm = (address: string) => (/^(BC|TB)1[0-9A-Z]+$/.test(address) ? address.toLowerCase() : address);

/** Reads a scanned or pasted address or payment request. The amount is in whole coins; what can't be read is empty. */
export const parseCryptoUrl = (coin: string | undefined, text: string): PaymentRequest => {
  const [, scheme, target = '', query = ''] = /^(bitcoin|ethereum):([^?]+)\??(.*)$/is.exec(text.trim()) ?? [];
  const address = inUsualForm(scheme ? target : text.trim());
  if (!testAddress(coin, address)) return { address: '', amount: '' };

  // Codes in capitals take less room, too.
  const pairs = [...new URLSearchParams(query).entries()].map(([name, value]) => [name.toLowerCase(), value]);
  const parameters = new URLSearchParams(pairs);
  const amountIn = (name: string) => {
    const [amount = '', ...others] = parameters.getAll(name);
    return others.length === 0 && /^(\d+\.?\d*|\.\d+)$/.test(amount) ? amount : '';
  };
  const isEther = scheme?.toLowerCase() === 'ethereum';
  const amount = (isEther && amountIn('value')) || amountIn('amount');
  const { value: _, ...others } = Object.fromEntries(parameters.entries());
  // Last, so that no parameter can take the place of the address that was checked.
  return { ...others, address, amount };
};
