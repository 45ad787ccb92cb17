import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TinyDownArrow = Icon({ viewBoxSize: 16, IconContentComponent: NotDrawnYet });
