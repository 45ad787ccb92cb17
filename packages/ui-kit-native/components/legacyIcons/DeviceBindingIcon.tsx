import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const DeviceBindingIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
