import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TinyCheckIcon = Icon({ viewBoxSize: 16, IconContentComponent: NotDrawnYet });
