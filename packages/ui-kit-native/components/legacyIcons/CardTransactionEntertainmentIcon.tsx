/*
 * Draws a ticket with a half circle bitten out of each side, three text lines and a star. The star
 * is a separate path because it is filled, not stroked.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionEntertainmentIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={2}
        d="M3 9h42v10a5 5 0 0 0 0 10v10H3V29a5 5 0 0 0 0-10zM3 13.5h42M37 9v4.5M3 34.5h42M37 34.5V39M25 19.5h13M25 24h8M25 28.5h13"
      />
      <Path fill={color} d="M16.5 18.5L18 22.2L22 22.5L19 25.1L19.9 29L16.5 26.9L13.1 29L14 25.1L11 22.5L15 22.2z" />
    </>
  ),
});
