import { Path } from 'react-native-svg';
import { brush } from './brush';

const back =
  'M66.3 261.7V176C66 132 90 111 112.5 108.6V140L108 150Q106 158 114 158L134 175C134 195 125 214 119 225C112 238 106 254 103.3 272.8z';
const thumb = brush([145, 123, 9], [134, 144, 10.5], [116, 176, 19]);

/** A hand from the lower left that holds a sheet by its edge at x 112, the thumb in front. */
export const HoldingHand = ({ skin, nail }: { skin: string; nail: string }) => (
  <>
    <Path fill={skin} d={back + thumb} />
    <Path fill={nail} d={brush([148.5, 118, 6.2], [144.5, 123.5, 6.6])} />
  </>
);
