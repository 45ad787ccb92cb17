import { euroSign } from '../illustrations/pieces/moneySigns';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionATMIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={2}
        d="M3 20h42v22H3zM11 23.5h26a4.5 4.5 0 0 0 4.5 4.5v6a4.5 4.5 0 0 0-4.5 4.5H11A4.5 4.5 0 0 0 6.5 34v-6a4.5 4.5 0 0 0 4.5-4.5zM7 24v.1M41 24v.1M7 38v.1M41 38v.1M13 29h3M32 33h3M6 16h36M10 12h28"
      />
      <Lines color={color} width={4} d={euroSign} transform="translate(24.3 31) scale(0.48)" />
    </>
  ),
});
