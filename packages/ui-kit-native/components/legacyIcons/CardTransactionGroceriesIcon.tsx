import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionGroceriesIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
