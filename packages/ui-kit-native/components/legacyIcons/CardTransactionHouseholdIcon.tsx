import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionHouseholdIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
