import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const SmallViewIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
