import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionOtherIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
