import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionSalaryIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
