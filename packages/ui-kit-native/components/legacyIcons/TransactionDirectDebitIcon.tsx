import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionDirectDebitIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
