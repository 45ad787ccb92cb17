/*
 * Draws an airplane nose up around the origin, then turns it to the upper right and moves it to
 * the centre. The tiny lines show as round windows.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionAirlinesIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M0-29C6.5-23 8-14.5 8-7V9H-8V-7C-8-14.5-6.5-23 0-29zM-8 3.5H8M-4-.5v.1M0-.5v.1M4-.5v.1M8-4l7.5 8v8.5L8 8M-8-4l-7.5 8v8.5L-8 8M-5 9l5 20L5 9M-3.8 -14a3.8 3.8 0 1 0 7.6 0a3.8 3.8 0 1 0 -7.6 0"
      transform="translate(24 24) rotate(45)"
    />
  ),
});
