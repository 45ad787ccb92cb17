import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ActivityReceiveIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
