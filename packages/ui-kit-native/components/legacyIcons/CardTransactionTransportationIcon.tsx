import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionTransportationIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
