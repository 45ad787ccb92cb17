import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionBankTransferIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
