import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ActivityTradeIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
