import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionATMIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
