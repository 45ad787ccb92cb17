/*
 * Draws the bitcoin sign from the illustrations, tilted by 13 degrees.
 */
import { bitcoinSign } from '../illustrations/pieces/moneySigns';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const BtcIcon = Icon({
  viewBoxSize: 32,
  // The scale also widens the stroke, from 3 to 3.15.
  IconContentComponent: ({ color }) => (
    <Lines color={color} width={3} d={bitcoinSign} transform="translate(16 16) rotate(13) scale(1.05)" />
  ),
});
