import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const ReceiveIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
