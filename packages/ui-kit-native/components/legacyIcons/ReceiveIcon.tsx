import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { paperPlane } from './pieces/paperPlane';

export const ReceiveIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines color={color} width={1.5} d={paperPlane} transform="rotate(180 12.2 12.2)" />
  ),
});
