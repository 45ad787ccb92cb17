import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionServicesIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
