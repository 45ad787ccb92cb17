import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const StandingOrderIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
