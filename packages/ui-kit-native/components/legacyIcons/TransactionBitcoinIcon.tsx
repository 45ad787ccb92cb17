import { bitcoinSign } from '../illustrations/pieces/moneySigns';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { coinPair } from './pieces/coinPair';

export const TransactionBitcoinIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2} d={coinPair} />
      <Lines color={color} width={3} d={bitcoinSign} transform="translate(17.5 30.5) rotate(15) scale(0.68)" />
    </>
  ),
});
