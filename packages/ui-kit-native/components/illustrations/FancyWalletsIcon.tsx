import { BitcoinCoin, EtherCoin, WalletPair } from './pieces/WalletPair';
import { scene } from './scene';

export const FancyWalletsIcon = scene(
  { id: 'wallets', disc: [96, 96] },
  <WalletPair
    ethers={
      <>
        <EtherCoin x={71.9} y={81} />
        <EtherCoin x={63.3} y={92.5} turn={-39} />
      </>
    }
    bitcoins={
      <>
        <BitcoinCoin x={132.5} y={57.8} turn={45} />
        <BitcoinCoin x={110.1} y={58.3} turn={-7} />
      </>
    }
  />,
);
