import { Circle, Path, Rect } from 'react-native-svg';
import { cyan, navy, white } from './blues';
import { euroSign } from './moneySigns';
import { TiltedCoin } from './TiltedCoin';

const coinBlue = '#789ADC';

/** A bag of euros that is being filled. */
export const MoneyBag = () => (
  <>
    <Path
      fill={white}
      d="M82 80C62 92 51 110 51 131C51 147 61 155.5 76 155.5H112C128 155.5 137.5 148 137.5 133C137.5 111 126 92 107 80z"
    />
    <Path fill={white} stroke={navy} d="M82 75L77 58L84.5 55.5L88 74M87.5 75V48H97V75M98 75L105 47.5L117.5 52L107 75" />
    <Path
      stroke={navy}
      d="M80 82C62 93 51.5 111 51.5 131M62 155.5H90C103 155.5 111.5 147 112.5 134M109 82C127 93 137.5 112 137.5 133C137.5 149 126 156.5 108 156M73 102Q78 93 86 88M119 112C127 121 130.5 135 128 148"
    />
    <Rect x={78.8} y={75.4} width={31} height={7} rx={3.5} fill={cyan} stroke={navy} />
    <Path stroke={navy} d={euroSign} transform="translate(93 113)" />
    <TiltedCoin at="translate(86 42) rotate(130)" face={[6, 14]} ridges={[0]} color={coinBlue} />
    <TiltedCoin at="translate(111.5 20) rotate(72)" face={[6, 15]} ridges={[-7, 0, 7]} color={coinBlue} />
    <Path
      fill={coinBlue}
      stroke={navy}
      d="M62 134H86Q89 134 89 138.5T86 143H62zM60 147H79Q82 147 82 151T79 155.5H60zM82 134V143M76 147V155.5"
    />
    <Circle cx={56.3} cy={140.3} r={15.3} fill={coinBlue} stroke={navy} />
    <Path stroke={navy} d={euroSign} transform="translate(56.5 140.3) scale(.72)" />
  </>
);
