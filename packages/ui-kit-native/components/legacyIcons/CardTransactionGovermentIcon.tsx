import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionGovermentIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
