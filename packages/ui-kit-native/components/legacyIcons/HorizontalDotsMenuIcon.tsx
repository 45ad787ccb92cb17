import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const HorizontalDotsMenuIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
