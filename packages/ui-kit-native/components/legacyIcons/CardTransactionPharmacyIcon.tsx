/*
 * Draws a medical cross in outline inside the square frame piece.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { squareFrame } from './pieces/squareFrame';

/**
 * The cross spans 13 to 35 both ways, so its middle is the centre of the view box, (24, 24).
 */
export const CardTransactionPharmacyIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines color={color} width={2} d={squareFrame} />
      <Lines
        color={color}
        width={2}
        d="M22 13h4a1 1 0 0 1 1 1v7h7a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-7v7a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1v-7h-7a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1h7v-7a1 1 0 0 1 1-1z"
      />
    </>
  ),
});
