import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const ReceiveSalaryIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={1.3}
        d="M4.3 10L2.2 12v9.4a1.2 1.2 0 0 0 1.2 1.2h17a1.2 1.2 0 0 0 1.2-1.2V12l-2.1-2M2.2 12l9.7 4 9.7-4M12.8 20.4H19M15.9 18.5H19"
      />
      <Lines
        color={color}
        width={1.3}
        d="M-4.8-3.7H6.4v7.4H-3.4M4.3-1.6v-.1M4.3 1.7v-.1M-1.4 0a2 2 0 1 0 4 0a2 2 0 1 0 -4 0"
        transform="translate(8.9 7.7) rotate(-70)"
      />
      <Lines
        color={color}
        width={1.3}
        d="M1.5-3.7H7.5V3.7H-2.5M5.5 1.7v-.1M1.2 -1.4A1.8 1.8 0 1 1 1.2 2"
        transform="translate(14.8 9.7) rotate(-46)"
      />
    </>
  ),
});
