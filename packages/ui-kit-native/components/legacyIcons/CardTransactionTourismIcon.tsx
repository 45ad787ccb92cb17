import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionTourismIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
