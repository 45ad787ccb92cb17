import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { paperPlane } from './pieces/paperPlane';

export const PaperPlaneIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Lines color={color} width={1.5} d={paperPlane} />,
});
