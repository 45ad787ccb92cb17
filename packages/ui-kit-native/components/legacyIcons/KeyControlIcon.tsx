/*
 * Draws a key as one thin outline, with a small hole where the shaft starts.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const KeyControlIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1}
      d="M13.2 9.3A6 6 0 1 0 9.3 13.2L14 18h2.3v2.3h2.2v2.2h4v-3.8zM10.5 11.5a1 1 0 1 0 2 0a1 1 0 1 0 -2 0"
    />
  ),
});
