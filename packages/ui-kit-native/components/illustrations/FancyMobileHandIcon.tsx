/*
 * Draws a hand holding a phone, with a blue cuff across the wrist. White fills go down first and
 * the navy outlines follow, so the fills cannot cover the lines. The fingertips come after the
 * phone outline, which makes them wrap over its right edge.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { blue, navy, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

/**
 * Ends at x 77.8, the phone's left edge, so the fill below can carry on straight down that edge.
 */
const palm =
  'M45 140C51 130 52 122 54 112C57 98 62 80 66 75C69 70.5 75 71 76.5 75C78.5 80 82.6 84 82.6 91C82.6 96 79 99 77.8 102';
/**
 * Only a curve segment: it has to be appended to a path whose current point is at the phone's
 * bottom edge, x = 103.
 */
const wrist = 'C96 146 84 147 73.5 158.5';

/**
 * Centre x, centre y and length of each finger. The y values also serve as React keys, so they
 * must stay distinct.
 */
const fingertips = [
  [132.6, 81.4, 15.3],
  [130.2, 95.8, 15.3],
  [129.2, 106.9, 17.4],
  [130.6, 116.7, 12.4],
] as const;

/**
 * The phone's left outline stops at y 78 and resumes at 102, leaving room for the thumb.
 */
export const FancyMobileHandIcon = scene(
  { id: 'mobile-hand', disc: [96, 96] },
  <>
    <Rect x={77.8} y={38} width={54.6} height={101} rx={8} fill={white} />
    <Path fill={white} d={`${palm}V131a8 8 0 0 0 8 8H103${wrist}z`} />
    <Path fill={palestBlue} d="M83.6 53H126.7V125.7H83.6z" />
    <G stroke={navy}>
      <Path fill={white} d={palm} />
      <Path
        d={`M89.4 38H85.8a8 8 0 0 0-8 8V78M77.8 102V130.7a8 8 0 0 0 8 8H124.4a8 8 0 0 0 8-8V46a8 8 0 0 0-8-8H118.4M96.9 38H107.6M96.9 47.3H113.4M103 138.7${wrist}`}
      />
      <Circle cx={105.1} cy={131.5} r={2.5} />
      {fingertips.map(([x, y, length]) => (
        <Rect
          key={y}
          x={-length / 2}
          y={-4.5}
          width={length}
          height={9}
          rx={4.5}
          fill={white}
          transform={`translate(${x} ${y}) rotate(-30)`}
        />
      ))}
    </G>
    <G transform="translate(59.1 148.4) rotate(45)">
      <Path fill={blue} d="M-21.2-6H21.2V6H-21.2z" />
      <Path stroke={navy} d="M-21.2 6V-6H21.2V6" />
    </G>
  </>,
);
