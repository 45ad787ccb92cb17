import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ChevronDownIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
