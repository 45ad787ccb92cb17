import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionPharmacyIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
