import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TickIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
