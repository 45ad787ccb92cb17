import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionTradeIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
