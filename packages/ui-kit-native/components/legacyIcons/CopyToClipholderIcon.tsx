/*
 * Draws two overlapping rounded squares of equal size, 11.37 wide. The back one is an open line,
 * so its hidden corner does not show through the front one.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const CopyToClipholderIcon = Icon({
  viewBoxSize: 20,
  IconContentComponent: ({ color }) => (
    <Path
      d="M17 7.38H9.12c-.96 0-1.74.78-1.74 1.75V17c0 .97.78 1.75 1.75 1.75H17c.97 0 1.75-.78 1.75-1.75V9.12c0-.96-.78-1.74-1.75-1.74zM3.88 12.63H3a1.75 1.75 0 01-1.75-1.76V3A1.75 1.75 0 013 1.25h7.88A1.75 1.75 0 0112.62 3v.88"
      stroke={color}
      strokeWidth={1.3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
});
