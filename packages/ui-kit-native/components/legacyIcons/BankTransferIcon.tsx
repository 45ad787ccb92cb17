import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const BankTransferIcon = Icon({ viewBoxSize: 24, IconContentComponent: NotDrawnYet });
