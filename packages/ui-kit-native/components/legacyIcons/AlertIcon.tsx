/*
 * Draws the exclamation disc in a fixed orange and takes no color.
 */
import { Icon } from './legacyIcon';
import { ExclamationDisc } from './pieces/ExclamationDisc';

export const AlertIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: () => <ExclamationDisc disc="#F0864B" />,
});
