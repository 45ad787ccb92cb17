import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const ShareAppleIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: () => (
    <Lines color="#5A85D7" width={2} d="M16 20V1M10.5 6.5L16 1l5.5 5.5M11 11.5H6v18.5h20V11.5h-5" />
  ),
});
