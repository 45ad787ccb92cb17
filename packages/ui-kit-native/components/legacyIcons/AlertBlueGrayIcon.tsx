/*
 * Draws the exclamation disc in a fixed blue-gray and takes no color.
 */
import { Icon } from './legacyIcon';
import { ExclamationDisc } from './pieces/ExclamationDisc';

export const AlertBlueGrayIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: () => <ExclamationDisc disc="#869AB5" />,
});
