import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionBitcoinIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
