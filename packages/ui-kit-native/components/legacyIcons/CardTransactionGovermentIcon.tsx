/*
 * Draws an office building with eight windows in a grid of three by three, where the door takes
 * the lower middle place.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionGovermentIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M7 3h34v5H7zM4 11h40M7 11v34h34V11M21 45V33.5h6V45M11.5 15.5h5v5h-5zM21.5 15.5h5v5h-5zM31.5 15.5h5v5h-5zM11.5 24.5h5v5h-5zM21.5 24.5h5v5h-5zM31.5 24.5h5v5h-5zM11.5 33.5h5v5h-5zM31.5 33.5h5v5h-5z"
    />
  ),
});
