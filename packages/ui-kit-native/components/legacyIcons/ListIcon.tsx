import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ListIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
