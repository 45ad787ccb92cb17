/*
 * Draws the spanner piece with a small hole added to its path. Scaling by 1.5 brings the stroke to
 * 1.95.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { spanner } from './pieces/spanner';

export const CardTransactionUtilitiesIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1.3}
      d={`${spanner}M3.7 26.9a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0-2.8 0`}
      transform="scale(1.5)"
    />
  ),
});
