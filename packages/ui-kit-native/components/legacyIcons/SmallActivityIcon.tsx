import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const SmallActivityIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
