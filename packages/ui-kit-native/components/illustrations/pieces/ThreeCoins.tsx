import { Path } from 'react-native-svg';
import { blue, coinNavy, navy, white } from './blues';
import { EtherFacets } from './moneySigns';
import { circle, star } from './shapes';
import { BitcoinOnCoin, EuroOnCoin, SketchedCoin } from './SketchedCoin';

/** Ether, euro and bitcoin among rings and stars. */
export const ThreeCoins = () => (
  <>
    <Path
      fill="#B5C6E7"
      stroke={coinNavy}
      d={circle(94.8, 29.8, 3.8) + circle(91.8, 99.8, 3.8) + circle(105.7, 49.7, 5.7)}
    />
    <SketchedCoin at="translate(135 85)" />
    <EuroOnCoin at="translate(133.9 84) rotate(20)" />
    <SketchedCoin at="translate(68 66) rotate(-37)" hasWholeRim={false} />
    <EtherFacets at="translate(68.7 66)" color={navy} middle={white} />
    <Path fill={blue} stroke={coinNavy} d={star(122.1, 131.1, 11.5, 5) + star(41.3, 104.7, 5.9, 5)} />
    <SketchedCoin at="translate(76 136) rotate(-37)" hasWholeRim={false} />
    <BitcoinOnCoin at="translate(75.5 136) rotate(-25)" />
  </>
);
