import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { paperPlane } from './pieces/paperPlane';

export const ActivitySendIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => <Lines color={color} width={1.3} d={paperPlane} transform="scale(1.33)" />,
});
