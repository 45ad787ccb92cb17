import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const BellIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
