import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const MobileDeviceIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
