import { G } from 'react-native-svg';
import { TickBadge } from './pieces/Badges';
import { BitcoinCoin, EtherCoin, WalletPair } from './pieces/WalletPair';
import { scene } from './scene';

export const FancyConfirmedWalletsIcon = scene(
  { id: 'confirmed-wallets', disc: [96, 96] },
  <>
    <G transform="translate(0 -4)">
      <WalletPair
        ethers={<EtherCoin x={65.2} y={101.8} turn={-39} />}
        bitcoins={<BitcoinCoin x={115.6} y={68.6} turn={-7} />}
      />
    </G>
    <TickBadge x={110} y={124.5} />
  </>,
);
