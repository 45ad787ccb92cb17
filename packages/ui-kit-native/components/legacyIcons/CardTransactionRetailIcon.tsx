import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionRetailIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
