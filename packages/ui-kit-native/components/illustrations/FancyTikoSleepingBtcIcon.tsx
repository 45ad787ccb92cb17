import { Ellipse, Path } from 'react-native-svg';
import { bitcoinSign } from './pieces/moneySigns';
import { TikoAsleep } from './pieces/TikoAsleep';
import { scene } from './scene';

export const FancyTikoSleepingBtcIcon = scene(
  { id: 'tiko/sleeping-btc' },
  <>
    <Ellipse cx={94} cy={163} rx={67} ry={8} fill="#D7E1F5" fillOpacity={0.5} />
    <TikoAsleep
      at="translate(0 -3)"
      dream={
        <Path
          fill="#E5EEFF"
          stroke="#8BA9E3"
          strokeWidth={2.8}
          d={bitcoinSign}
          transform="translate(.3 -.4) scale(.72)"
        />
      }
    />
  </>,
);
