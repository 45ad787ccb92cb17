import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionGiftIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
