/*
 * Draws an hourglass with sand in both halves, blue end caps and a few loose dots. The caps' inner
 * edges are at y 50.2 and 141.1, exactly where the glass starts and ends.
 */
import { G, Path, Rect } from 'react-native-svg';
import { blue, navy, paleBlue, palestBlue } from './pieces/blues';
import { circle } from './pieces/shapes';
import { scene } from './scene';

/**
 * The left wall from top to bottom, narrowing to x 91.4 at the waist.
 */
const left = 'M71.1 50.2C71.1 76 91.4 83 91.4 95.7S71.1 115 71.1 141.1';

/**
 * The fill continues from the left wall's end and climbs the right side; the outline strokes the
 * two walls separately.
 */
export const FancySandtimerIcon = scene(
  { id: 'sandtimer', disc: [96, 96] },
  <>
    <Path fill={palestBlue} fillOpacity={0.79} d={`${left}H122.3C122.3 115 102 108 102 95.7S122.3 76 122.3 50.2z`} />
    <G stroke={navy}>
      <Path d={`${left}M122.3 50.2C122.3 76 102 83 102 95.7S122.3 115 122.3 141.1`} />
      <Rect x={63.7} y={141.1} width={66} height={9.2} rx={4.2} fill={blue} />
      <Rect x={63.7} y={41} width={66} height={9.2} rx={4.2} fill={blue} />
      <Path
        fill={paleBlue}
        d="M79.1 133.2C84 124 90 118.5 97 118.5S110 124 115.3 133.2zM84 71C87 66 93 65.5 98 69Q103 71.5 111 71C108.5 79 98 82 96.7 93.3C95.5 82 86.5 79 84 71z"
      />
      <Path d="M96.7 102V103.5M96.7 110.2V111.8" />
    </G>
    <Path fill={blue} d={circle(63.7, 115.7, 3.7) + circle(122, 94.6, 4.7) + circle(126.7, 83.5, 3)} />
  </>,
);
