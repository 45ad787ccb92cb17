import { Icon } from './legacyIcon';
import { NotDrawnYet } from './NotDrawnYet';

export const CardTransactionUtilitiesIcon = Icon({ viewBoxSize: 48, IconContentComponent: NotDrawnYet });
