import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ActivitySendIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
