import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { paperPlane } from './pieces/paperPlane';

export const ActivityReceiveIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Lines color={color} width={1.3} d={paperPlane} transform="rotate(180 16.4 16.4) scale(1.33)" />
  ),
});
