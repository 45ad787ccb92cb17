import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionDefaultIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
