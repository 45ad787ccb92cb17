import { Ellipse, Path } from 'react-native-svg';
import { percentSign } from './pieces/moneySigns';
import { TikoAsleep } from './pieces/TikoAsleep';
import { scene } from './scene';

export const FancyTikoSleepingLendingIcon = scene(
  { id: 'tiko/sleeping-lending' },
  <>
    <Ellipse cx={93.1} cy={161.1} rx={66.1} ry={7.9} fill="#D7E1F5" fillOpacity={0.5} />
    <TikoAsleep
      at="matrix(.9864 0 0 .9864 2.4 -1.6)"
      dream={<Path stroke="#8BA9E3" strokeWidth={2.6} d={percentSign} transform="scale(.78)" />}
    />
  </>,
);
