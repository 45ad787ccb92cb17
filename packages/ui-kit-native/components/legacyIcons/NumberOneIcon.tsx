import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const NumberOneIcon = Icon({ viewBoxSize: 56, IconContentComponent: NotDrawnYet });
