/*
 * Gives themedIcon two drawings of a bank card, both in the caller's color.
 */
import { Path } from 'react-native-svg';
import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const CardSettingsIcon = themedIcon({
  // A whole card with a filled stripe, two text lines and a small box.
  Old: ({ color }) => (
    <>
      <Lines
        color={color}
        d="M4.5 6h23A2.5 2.5 0 0 1 30 8.5v15a2.5 2.5 0 0 1-2.5 2.5h-23A2.5 2.5 0 0 1 2 23.5v-15A2.5 2.5 0 0 1 4.5 6zM6 18.5h8M6 22h5M22 18.5h3a.8.8 0 0 1 .8.8V21.5a.8.8 0 0 1-.8.8h-3a.8.8 0 0 1-.8-.8V19.3a.8.8 0 0 1 .8-.8z"
      />
      <Path fill={color} d="M2 9.5h28V14H2z" />
    </>
  ),
  // The card outline stops short at the lower right to leave room for the gear, a ring with eight
  // spokes.
  Current: ({ color }) => (
    <>
      <Lines
        color={color}
        d="M15.5 25h-11A2.5 2.5 0 0 1 2 22.5v-15A2.5 2.5 0 0 1 4.5 5h21A2.5 2.5 0 0 1 28 7.5V14M27 23a3 3 0 1 1-6 0a3 3 0 1 1 6 0M24 17.4V20M24 26v2.6M18.4 23H21M27 23h2.6M20 19l1.9 1.9M26.1 25.1L28 27M20 27l1.9-1.9M26.1 20.9L28 19"
      />
      <Path stroke={color} strokeWidth={1.6} d="M6.5 10.5h13M6.5 15h8" />
    </>
  ),
});
