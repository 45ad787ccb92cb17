/*
 * Draws a top hat with a wand across it.
 */
import { Path } from 'react-native-svg';
import { Lines } from './Lines';
import { Icon } from './legacyIcon';

/**
 * The wand is drawn flat and then turned by -51 degrees. Hat side, band and brim have gaps where
 * it passes.
 */
export const HatWandIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={1.8}
        d="M8.5 23V7A2.5 2.5 0 0 1 11 4.5h8A2.5 2.5 0 0 1 21.5 7v1.5M21.5 18.9v4.6M2.5 23.5h7.2M18.5 23.5h11"
      />
      <Path fill={color} d="M8.5 17h7.2l-2.9 3.6H8.5zM21.5 18.1v2.5h-2z" />
      <Lines color={color} width={1.2} d="M0-1h24.5v2H0zM28-1h2.5v2H28z" transform="translate(9.9 28.8) rotate(-51)" />
    </>
  ),
});
