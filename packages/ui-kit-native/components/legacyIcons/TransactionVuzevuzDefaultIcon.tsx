import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionVuzevuzDefaultIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
