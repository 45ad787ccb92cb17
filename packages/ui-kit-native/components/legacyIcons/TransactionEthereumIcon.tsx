import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { coinPair } from './pieces/coinPair';

export const TransactionEthereumIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2} d={coinPair} />
      <Path
        fill={color}
        d="M0-9.5l5.8 9.3L0 3l-5.8-3.2zM-5.8 2L0 5.2 5.8 2 0 9.5z"
        transform="translate(17.5 30.5) rotate(15)"
      />
    </>
  ),
});
