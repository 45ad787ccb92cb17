import { G, Path, Rect } from 'react-native-svg';
import { blue, coinNavy } from './blues';
import { circle, star } from './shapes';
import { BitcoinOnCoin, EuroOnCoin, SketchedCoin } from './SketchedCoin';

type ChainedCoinsProps = { bitcoinSignAt?: string; euroSignAt?: string };

/** A bitcoin and a euro, joined by a chain. */
export const ChainedCoins = ({
  bitcoinSignAt = 'translate(63.6 122.4) rotate(-25)',
  euroSignAt = 'translate(127.9 74.7) rotate(20)',
}: ChainedCoinsProps) => (
  <>
    <G transform="translate(97.4 99.2) rotate(-35)" stroke={coinNavy} strokeWidth={3}>
      <Rect x={2.2} y={-4.6} width={25.1} height={9.2} rx={4.6} />
      <Rect x={-27.8} y={-4.6} width={25.1} height={9.2} rx={4.6} />
      <Rect x={-6.4} y={-1.7} width={12.8} height={3.4} rx={1.7} fill={coinNavy} stroke="#D9E2ED" strokeWidth={0.7} />
    </G>
    <SketchedCoin at="translate(128 75.6)" />
    <SketchedCoin at="translate(64.5 122.4) rotate(-37)" />
    <BitcoinOnCoin at={bitcoinSignAt} />
    <EuroOnCoin at={euroSignAt} />
  </>
);

/** The chained coins among two rings and a star. */
export const FirstTrade = () => (
  <>
    <Path fill="#ACC0E3" stroke={coinNavy} d={circle(63.4, 71.1, 3.8) + circle(81.2, 44.7, 5.7)} />
    <ChainedCoins />
    <Path fill={blue} stroke={coinNavy} d={star(122.1, 128.1, 11.5, 5)} />
  </>
);
