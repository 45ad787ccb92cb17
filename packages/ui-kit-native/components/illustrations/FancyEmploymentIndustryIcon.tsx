/*
 * Draws two gears and a briefcase inside a scene. Later elements paint over earlier ones, so the
 * large white gear covers whatever it overlaps of the small one, and the briefcase lies over both.
 */
import { G, Path } from 'react-native-svg';
import { blue, navy, white } from './pieces/blues';
import { Briefcase } from './pieces/Briefcase';
import { scene } from './scene';

/**
 * Both gear outlines are open paths: with no closing z, the stroke leaves a gap, while the white
 * fill of the large gear still closes itself. The briefcase handle uses strokeWidth 5.7 because
 * its group is scaled by 0.7, giving about 4 units on the canvas.
 */
export const FancyEmploymentIndustryIcon = scene(
  { id: 'employment-industry', disc: [96, 96] },
  <>
    <Path
      stroke={navy}
      d="M72.5 78.2L67.4 80.3L66.9 87.6L57.1 87.6L56.6 80.3L51.5 78.2L45.9 82.9L39.1 76.1L43.8 70.5L41.7 65.4L34.4 64.9L34.4 55.1L41.7 54.6L43.8 49.5L39.1 43.9L45.9 37.1L51.5 41.8L56.6 39.7L57.1 32.4L66.9 32.4L67.4 39.7L72.5 41.8L78.1 37.1L84.9 43.9L80.2 49.5"
    />
    <Path stroke={navy} d="M57.2 73.2A14 14 0 0 1 59.6 46.2" />
    <Path fill="#789ADC" d="M53.5 60a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0z" />
    <Path
      fill={white}
      stroke={navy}
      d="M85 92L85.9 83.9L90.5 72.9L83.8 65L94 54.8L101.9 61.5L112.9 56.9L113.8 46.6L128.2 46.6L129.1 56.9L140.1 61.5L148 54.8L158.2 65L151.5 72.9L156.1 83.9L166.4 84.8L166.4 99.2L156.1 100.1L151.5 111.1L158.2 119L148 129.2L140.1 122.5L129.1 127.1L128.2 137.4L113.8 137.4L112.9 127.1L101.9 122.5L90.5 111.1"
    />
    <Path stroke={navy} d="M96.4 87.7A25 25 0 0 1 145.6 87.7" />
    <Path fill={blue} d="M106.5 92a14.5 14.5 0 1 0 29 0a14.5 14.5 0 1 0 -29 0z" />
    <G transform="translate(72 132) scale(0.7)">
      <Path stroke={navy} strokeWidth={5.7} d="M-17-36v-6a7 7 0 0 1 7-7h20a7 7 0 0 1 7 7v6" />
      <Briefcase />
    </G>
  </>,
);
