import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TrashBinIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1.2}
      d="M5 4h14a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1zM5 8v8.8A3.2 3.2 0 0 0 8.2 20h7.6a3.2 3.2 0 0 0 3.2-3.2V8M9.5 12v4M14.5 12v4"
    />
  ),
});
