import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TinyUpArrow = Icon({ viewBoxSize: 16, IconContentComponent: NotDrawnYet });
