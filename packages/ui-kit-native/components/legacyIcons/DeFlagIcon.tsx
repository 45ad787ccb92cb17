/*
 * Draws a round German flag in fixed colors. At y 33.3 a circle of radius 50 runs from x 2.9 to
 * 97.1.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const DeFlagIcon = Icon({
  viewBoxSize: 100,
  IconContentComponent: () => (
    <>
      <Path fill="#0A0B09" d="M2.9 33.3A50 50 0 0 1 97.1 33.3z" />
      <Path fill="#C9242A" d="M2.9 33.3H97.1A50 50 0 0 1 97.1 66.7H2.9A50 50 0 0 1 2.9 33.3z" />
      <Path fill="#F8CA23" d="M97.1 66.7A50 50 0 0 1 2.9 66.7z" />
    </>
  ),
});
