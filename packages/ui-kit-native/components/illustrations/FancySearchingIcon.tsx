/*
 * Draws a browser page with text lines and a magnifying glass over its lower right side. The lens
 * is two circles on the same centre, (118, 105): radius 23 in pale blue, then 17 in white, which
 * leaves a rim 6 wide.
 */
import { Path } from 'react-native-svg';
import { cyan, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

/**
 * The page's right edge is left open from y 79 to 137, where the glass sits. The lens comes after
 * the text so that it hides the lines beneath, and its own cyan lines come last.
 */
export const FancySearchingIcon = scene(
  { id: 'searching', disc: [95, 98], isOnWhite: true },
  <>
    <Path fill={palestBlue} d="M53 42h72a8 8 0 0 1 8 8v93a8 8 0 0 1 -8 8h-72a8 8 0 0 1 -8 -8v-93a8 8 0 0 1 8 -8z" />
    <Path fill={paleBlue} d="M45 57v-7a8 8 0 0 1 8-8h72a8 8 0 0 1 8 8v7z" />
    <Path fill={palestBlue} stroke={navy} strokeWidth={2} d="M131 124l17 17a5 5 0 0 0 7-7l-17-17" />
    <Path
      stroke={navy}
      d="M45 142V51.6a9.6 9.6 0 0 1 9.6-9.6h68.8a9.6 9.6 0 0 1 9.6 9.6V79M133 137v4.4a9.6 9.6 0 0 1-9.6 9.6H54.6a9.6 9.6 0 0 1-9.6-9M45 57h88M58 70H110M58 82H84M94 82H104M58 94H70M78 94H118M58 106H70M78 106H90M58 118H90M58 130H95"
    />
    <Path
      fill={navy}
      d="M106 50a2 2 0 1 0 4 0a2 2 0 1 0 -4 0zM112 50a2 2 0 1 0 4 0a2 2 0 1 0 -4 0zM118 50a2 2 0 1 0 4 0a2 2 0 1 0 -4 0z"
    />
    <Path fill={paleBlue} stroke={navy} strokeWidth={2} d="M95 105a23 23 0 1 0 46 0a23 23 0 1 0 -46 0z" />
    <Path fill={white} stroke={navy} strokeWidth={2} d="M101 105a17 17 0 1 0 34 0a17 17 0 1 0 -34 0z" />
    <Path stroke={cyan} strokeWidth={6} d="M111 100h7M113 110h11" />
  </>,
);
