import { Lines } from './Lines';
import { Icon } from './legacyIcon';

export const ReceiveSalaryIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={1.3}
        d="M3.2 11L2.2 12v9.4a1.2 1.2 0 0 0 1.2 1.2h17a1.2 1.2 0 0 0 1.2-1.2V12l-1.7-1.6M2.2 12l9.7 4 9.7-4M12.8 20.4H19M15.9 18.5H19M13.3 2.8L15.4.7l7 6.7-5.8 6M16.3 5.9a2 2 0 1 1 0 3.5M15.7 11.6l.2-.2"
      />
      <Lines
        color={color}
        width={1.3}
        d="M-5.2-4.9H5.9V4.9H-5.4M3.9-3.1h.2M3.9 3.1h.2M-3 0a3 3 0 1 0 6 0a3 3 0 1 0-6 0"
        transform="translate(9.6 8.2) rotate(-70)"
      />
    </>
  ),
});
