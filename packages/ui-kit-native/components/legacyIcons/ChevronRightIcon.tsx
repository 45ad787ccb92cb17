import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ChevronRightIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
