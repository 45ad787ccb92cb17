import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const BtcIcon = Icon({ viewBoxSize: 32, IconContentComponent: NotDrawnYet });
