/*
 * Draws a bulleted list. Bullets and lines share the heights 7, 12 and 17, so a row has to be
 * moved in both paths.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const ListIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2} d="M9 7h11.2M9 12h11.2M9 17h11.2" />
      <Path
        fill={color}
        d="M2.5 7a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0M2.5 12a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0M2.5 17a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0"
      />
    </>
  ),
});
