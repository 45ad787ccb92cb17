import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const TransactionPOSIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
