/*
 * Draws a sleeping Tiko over a soft ground shadow, handing TikoAsleep a scaled-down EtherFacets
 * element as its dream.
 */
import { Ellipse } from 'react-native-svg';
import { blue } from './pieces/blues';
import { EtherFacets } from './pieces/moneySigns';
import { TikoAsleep } from './pieces/TikoAsleep';
import { scene } from './scene';

export const FancySleepingEthIcon = scene(
  { id: 'tiko/sleeping-eth' },
  <>
    <Ellipse cx={94} cy={161} rx={67} ry={8} fill="#D8D8D8" fillOpacity={0.5} />
    <TikoAsleep dream={<EtherFacets at="scale(.58)" color={blue} />} />
  </>,
);
